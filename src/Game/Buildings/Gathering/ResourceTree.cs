using Fenholt.Environment.Buildings;

namespace Fenholt.Buildings;

/// <summary>A tree that bears while somebody tends it.</summary>
public sealed class ResourceTree : Component
{
    const float LongestWait = 0.6f;

    public List<ResourceOnObject> _acornsOnTree = [];

    public AcornTreeFarm Farm { get; internal set; } = null!;
    public bool isOccupied { get; set; }
    public Vector3 GetBottom => Position;

    public void GrowTo(float size)
    {
        foreach (var acorn in _acornsOnTree) acorn.GrowTo(size);
    }

    /// <summary>One after the other.</summary>
    public void DropAcorns()
    {
        foreach (var acorn in _acornsOnTree) acorn.Drop(World.Random.Range(0, LongestWait));
    }
}
