namespace Fenholt.Buildings;

/// <summary>A tree that bears as fast as its owner lets it.</summary>
public sealed class ResourceTree : Component
{
    const float LongestWait = 0.6f, Splash = 2;

    public List<ResourceOnObject> _acornsOnTree = [];

    /// <summary>What lies on the ground then.</summary>
    public Template resource = null!;
    public AudioManager? audioManager;
    public AudioPool? acornDropSound;

    Container _diContainer = null!;

    public bool isOccupied { get; set; }
    public Vector3 GetBottom => Position;

    [Inject]
    void Construct(Container container) => _diContainer = container;

    public void GrowTo(float size)
    {
        foreach (var acorn in _acornsOnTree) acorn.GrowTo(size);
    }

    /// <summary>One after the other.</summary>
    public void DropAcorns()
    {
        foreach (var acorn in _acornsOnTree) acorn.Drop(World.Random.Range(0, LongestWait));
    }

    internal void DropAcorn(Vector3 position)
    {
        var acorn = _diContainer.Create(resource, position);
        audioManager?.PlayAudio(acornDropSound);
        acorn.Transform.DoCascadeJump(position + new Vector3(World.Random.Range(-Splash, Splash), 0, 0), 1, 1, 1, 0.4f, Ease.OutQuad);
    }
}
