namespace Fenholt.Enemies;

/// <summary>The designers' list of presets.</summary>
public sealed class GravesSpawnPressetsContainer(string name, params GravesSpawnPresset[] gravesSpawnPressets)
{
    public IReadOnlyList<GravesSpawnPresset> GetSpawnPressets() => gravesSpawnPressets.Length > 0
        ? [.. gravesSpawnPressets.OrderBy(static preset => preset.ActiveNightNumber)]
        : throw new InvalidOperationException($"{name}'s _gravesSpawnPressets is empty!");
}
