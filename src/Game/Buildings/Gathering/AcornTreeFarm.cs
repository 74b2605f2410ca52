using Fenholt.Buildings;
using Fenholt.Effects;
using Fenholt.Extensions;

namespace Fenholt.Environment.Buildings;

/// <summary>A grove whose trees bear faster the more hands tend them.</summary>
public sealed class AcornTreeFarm : Component
{
    const float Slowness = 6;

    public FarmInteractionZone zone = null!;
    public Template resource = null!;
    public List<ResourceTree> trees = [];
    public AudioManager? audioManager;
    public AudioPool? acornDropSound;
    public float maxProgress = 100;
    public float splash = 2;
    public int farmLevel;

    Container _diContainer = null!;

    public float CycleProgress { get; set; }

    [Inject]
    void Construct(Container container) => _diContainer = container;

    protected override void OnCreated()
    {
        foreach (var tree in trees) tree.Farm = this;
    }

    /// <summary>The tree belongs to whoever has asked for it.</summary>
    public ResourceTree? GetFreeTree()
    {
        var tree = FindFree();
        if (tree is not null) tree.isOccupied = true;
        return tree;
    }

    public bool CheckIfFull() => FindFree() is null;

    /// <summary>Somewhere around a tree.</summary>
    public Vector3 GetSpotToWork(ResourceTree tree) => tree.GetBottom + new Vector3(World.Random.Range(-splash, splash), 0, 0);

    /// <summary>Called in every frame by each worker.</summary>
    public void Progress(float workerStrength)
    {
        CycleProgress += World.Time.Delta * (farmLevel + 1) * workerStrength / Slowness;
        foreach (var tree in trees)
            if (tree.isOccupied)
                tree.GrowTo(MathF.Min(CycleProgress / maxProgress, 1));
        if (CycleProgress >= maxProgress) CompleteCycle();
    }

    public void DropAcorn(Vector3 position)
    {
        var acorn = _diContainer.Create(resource, position);
        audioManager?.PlayAudio(acornDropSound);
        acorn.Transform.DoCascadeJump(position + new Vector3(World.Random.Range(-splash, splash), 0, 0), 1, 1, 1, 0.4f, Ease.OutQuad);
    }

    void CompleteCycle()
    {
        CycleProgress = 0;
        foreach (var tree in trees) tree.DropAcorns();
    }

    ResourceTree? FindFree() => trees.Find(static tree => !tree.isOccupied && tree.IsActiveAndEnabled);
}
