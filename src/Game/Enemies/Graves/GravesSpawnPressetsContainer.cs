namespace Fenholt.Enemies;

/// <summary>Provides the presets in the order of their nights.</summary>
public sealed class GravesSpawnPressetsContainer(string name, params GravesSpawnPresset[] gravesSpawnPressets)
{
    public IReadOnlyList<GravesSpawnPresset> GetSpawnPressets() => gravesSpawnPressets.Length > 0
        ? [.. gravesSpawnPressets.OrderBy(static preset => preset.ActiveNightNumber)]
        : throw new InvalidOperationException($"{name}'s _gravesSpawnPressets is empty!");
}
