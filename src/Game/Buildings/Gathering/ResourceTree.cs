namespace Fenholt.Buildings;

/// <summary>A tree that grows acorns. Its owner sets the speed.</summary>
public sealed class ResourceTree : Component
{
    const float LongestWait = 0.6f, Splash = 2;

    public List<ResourceOnObject> _acornsOnTree = [];

    /// <summary>The acorn that lies on the ground after the fall.</summary>
    public required Template resource;
    public AudioManager? audioManager;
    public AudioPool? acornDropSound;

    /// <summary>The number of acorns at first. Upgrades of the grove add more.</summary>
    public int _initialAcornsCount = 3;
    public int _addedAcornsCountOnLevelUp = 1;

    Container _diContainer = null!;

    public bool isOccupied { get; set; }
    public Vector3 GetBottom => Position;

    [Inject]
    void Construct(Container container) => _diContainer = container;

    [Inject(Optional = true)]
    void Remember(DayMemory? memory) => memory?.EndBeforeLeaving(
        () => _acornsOnTree.Exists(static acorn => acorn.Falls), () => _acornsOnTree.ForEach(static acorn => acorn.Land()));

    public int AcornsToGrow { get; private set; }

    protected override void OnCreated() => AcornsToGrow = _initialAcornsCount;

    public void UpgradeAcornCount() => AcornsToGrow = Math.Min(AcornsToGrow + _addedAcornsCountOnLevelUp, _acornsOnTree.Count);

    public void GrowTo(float size)
    {
        for (var i = 0; i < AcornsToGrow; i++) _acornsOnTree[i].GrowTo(size);
    }

    /// <summary>The acorns fall one after another.</summary>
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
