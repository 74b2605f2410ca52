using static Fenholt.Scenes.HarvestValues;

namespace Fenholt.Scenes;

/// <summary>What lies about beyond the walls for those who have time by day.</summary>
public sealed class Harvest
{
    public Harvest() => Roots = [.. Trash.Select(static x => Put(Templates.Trash, x)), .. LostSacks, Put(Templates.Grove, Grove), Temple];

    public IReadOnlyList<SceneObject> LostSacks { get; } = [.. Sacks.Select(static x => Put(Templates.Sacks, x))];
    public SceneObject Temple { get; } = Put(Templates.Temple, TemplePlace);
    public IReadOnlyList<SceneObject> Roots { get; }

    /// <summary>Where no bushes may grow.</summary>
    public (float From, float To)[] Grounds => [.. Trash.Concat(Sacks).Select(static x => (x - HalfWidth, x + HalfWidth)), (Grove - 2 * HalfWidth, Grove + 2 * HalfWidth), (TemplePlace - HalfWidth, TemplePlace + HalfWidth)];

    static SceneObject Put(Template template, float x)
    {
        var heap = template.Build();
        heap.Transform.LocalPosition = new(x, Landscape.Ground, 0);
        return heap;
    }
}
