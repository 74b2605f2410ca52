namespace Fenholt.Buildings;

/// <summary>
/// Turns mushrooms into upgrades: a worker explores them for a while, and then the hero chooses one of two upgrades. Once a worker has started here,
/// the stand never looks deserted again.
/// </summary>
public sealed class AlchemyStand : ProductionBase
{
    const float LooksAtThem = 2;

    /// <summary>Shows the progress of the exploration.</summary>
    public BuildingWorkProgress progressBar = null!;

    /// <summary>The entry of the balance table with the price and time of an exploration.</summary>
    public string researchConfig = "";
    public string mushroomsName = "mushrooms";

    /// <summary>Shown while an upgrade can be chosen.</summary>
    public required SceneObject checkMark;
    public ConversationLine[] _readyLines = [];

    UpgradesManager _gifts = null!;
    AlertsQueueHolder? _alertDialogue;
    AlchemistUpgrade? _alchUpg;
    StructureLevelDataConfAccessor _research = null!;
    bool _isAsked;

    public event Action? StartExplore;
    public event Action? StopExplore;
    public event Action? RestartExploring;

    public bool ExploringUpgrade { get; private set; }
    public bool IsUpgradeReady => checkMark.Active;

    /// <summary>The mushrooms for the next exploration. The alchemist upgrade halves them.</summary>
    public int Price
    {
        get
        {
            var price = _research.cost[mushroomsName].value;
            return _alchUpg is { isUpgraded: true } ? (price + 1) / 2 : price;
        }
    }

    /// <summary>Whether a worker is ready to explore and there are upgrades left.</summary>
    public bool WantsMushrooms => CanWork && !_isAsked && !IsUpgradeReady && _gifts.UpgradesAvailable;

    [Inject]
    void Construct(UpgradesManager gifts, UserDataAccessService data) =>
        (_gifts, _research) = (gifts, data.configs.GetStrucutureConfig(researchConfig)!.getLevelDataOfStructure(1)!);

    [Inject(Optional = true)]
    void Announce(AlertsQueueHolder? alerts) => _alertDialogue = alerts;

    protected override void OnFirstRun()
    {
        base.OnFirstRun();
        _alchUpg = _gifts.CheckForUpgrade<AlchemistUpgrade>();
        progressBar.TimeToProduce = _research.build_time;
        progressBar.onTimerFinished += () =>
        {
            progressBar.UnitsReady++;
            PrepareUpgrade();
        };
    }

    public override void SwitchProductionMode(bool on)
    {
        base.SwitchProductionMode(true);
        progressBar.Object.SetActive(ExploringUpgrade);
    }

    public void StartExploring()
    {
        _isAsked = true;
        Delay(LooksAtThem, Explore);
    }

    public void Explore()
    {
        ExploringUpgrade = true;
        progressBar.Init(alreadyProduced: 0, progress: 0);
        progressBar.Object.SetActive(true);
        StartExplore?.Invoke();
    }

    public void PrepareUpgrade()
    {
        progressBar.UnitsReady--;
        ExploringUpgrade = _isAsked = false;
        StopExplore?.Invoke();
        progressBar.Object.SetActive(false);
        _alertDialogue?.QueueAlert(_readyLines);
        checkMark.SetActive(true);
    }

    /// <summary>Lets the hero choose an upgrade.</summary>
    public void ShowUpgrade()
    {
        if (!IsUpgradeReady || _gifts.SelectionProccess) return;
        checkMark.SetActive(false);
        RestartExploring?.Invoke();
        _gifts.ShowTooltips();
    }
}
