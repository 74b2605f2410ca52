namespace Fenholt.Buildings;

/// <summary>A grove whose trees bear faster the more workers tend them, and even faster after each paid upgrade.</summary>
public sealed class AcornTreeFarm : Component
{
    const float Slowness = 6;
    const int DearerByLevel = 5;

    public FarmInteractionZone zone = null!;
    public List<ResourceTree> trees = [];
    public float maxProgress = 100;
    public float splash = 2;

    /// <summary>The look of each level. The first is the one at the start of a day.</summary>
    public SceneObject[] visualLevels = [];

    /// <summary>Sells the next level.</summary>
    public BuyFunc? buyFunc;

    /// <summary>The building site of an upgrade.</summary>
    public required Template restartableBuildZonePool;

    /// <summary>Trees that appear with the last level.</summary>
    public ResourceTree[] furtherTrees = [];
    public TimedLight? _farmLight;
    public readonly SceneEvent onLevelUp = [];

    GameManager _gameManager = null!;
    Container _diContainer = null!;
    DayMemory _memory = null!;
    RestartableBuildZone? _site;

    public float CycleProgress { get; set; }
    public int farmLevel { get; private set; }

    [Inject]
    void Construct(GameManager gameManager, Container diContainer, DayMemory memory) =>
        (_gameManager, _diContainer, _memory) = (gameManager, diContainer, memory);

    protected override void OnCreated() => buyFunc?.onBought.AddListener(StartBuild);

    protected override void OnFirstRun()
    {
        _gameManager.OnNextGameStateLevel += TryActivateLevelUp;
        if (_memory.Recall(Object, () => [CycleProgress]) is [var grown]) CycleProgress = grown;
        for (var level = 1; level < visualLevels.Length; level++)
        {
            var next = level;
            if (_memory.Recall(visualLevels[next], () => Keep(next)) is not [var built]) continue;
            if (built >= 1) Improve();
            else PutUpSite().IncrementProgress(built * BuildZone.Whole);
        }
        TryActivateLevelUp();
    }

    protected override void OnDestroyed() => _gameManager.OnNextGameStateLevel -= TryActivateLevelUp;

    /// <summary>The returned tree is reserved for the caller.</summary>
    public ResourceTree? GetFreeTree()
    {
        var tree = FindFree();
        if (tree is not null) tree.isOccupied = true;
        return tree;
    }

    public bool CheckIfFull() => FindFree() is null;

    /// <summary>A random place near a tree.</summary>
    public Vector3 GetSpotToWork(ResourceTree tree) => tree.GetBottom + new Vector3(World.Random.Range(-splash, splash), 0, 0);

    /// <summary>Called every frame by each worker.</summary>
    public void Progress(float workerStrength)
    {
        CycleProgress += World.Time.Delta * (farmLevel + 1) * workerStrength / Slowness;
        foreach (var tree in trees)
            if (tree.isOccupied)
                tree.GrowTo(MathF.Min(CycleProgress / maxProgress, 1));
        if (CycleProgress >= maxProgress) CompleteCycle();
    }

    /// <summary>The grove's level is limited by that of the settlement.</summary>
    void TryActivateLevelUp()
    {
        if (buyFunc is null || _site is not null || farmLevel + 1 >= visualLevels.Length || farmLevel + 1 >= _gameManager.GameStateLevel) return;
        buyFunc.Restart();
        buyFunc.Object.SetActive(true);
    }

    /// <summary>Called when the upgrade is paid. Builders still have to do the work.</summary>
    void StartBuild()
    {
        buyFunc!.Object.SetActive(false);
        PutUpSite();
    }

    RestartableBuildZone PutUpSite()
    {
        _site = _diContainer.Create(restartableBuildZonePool, Position, parent: Transform).Require<RestartableBuildZone>();
        _site.OnBuildFinish += LevelUpChanges;
        return _site;
    }

    /// <summary>The finished fraction of a level that has been paid.</summary>
    IEnumerable<float> Keep(int level) =>
        level <= farmLevel ? [1] : level == farmLevel + 1 && _site is not null ? [_site.progress / BuildZone.Whole] : [];

    void LevelUpChanges()
    {
        _site = null;
        Improve();
        onLevelUp.Invoke();
        TryActivateLevelUp();
    }

    void Improve()
    {
        foreach (var tree in trees) tree.UpgradeAcornCount();
        visualLevels[farmLevel++].SetActive(false);
        visualLevels[farmLevel].SetActive(true);
        if (farmLevel == visualLevels.Length - 1)
            foreach (var tree in furtherTrees) tree.Object.SetActive(true);
        zone.ChangeMaxCapacity(trees.Count(static tree => tree.IsActiveAndEnabled));
        _farmLight?.UpdateCurrentStateDependOnCurrentTimeWtihoutCurrentState();
        buyFunc!.IncreaseCost(DearerByLevel);
    }

    void CompleteCycle()
    {
        CycleProgress = 0;
        foreach (var tree in trees) tree.DropAcorns();
    }

    ResourceTree? FindFree() => trees.Find(static tree => !tree.isOccupied && tree.IsActiveAndEnabled);
}
