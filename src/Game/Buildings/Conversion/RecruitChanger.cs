namespace Fenholt.Buildings;

/// <summary>Teaches recruits a trade, for a tool and some coins each. Recruits can only enter while the settlement has both.</summary>
public sealed class RecruitChanger : Component, IRecruitChangeable
{
    const float ChangeTime = 0.4f;
    const string currencyToPayForUnit = DataStrings.Resources.coins;

    public ParticleSystem? changeParticles;
    public AudioManager? audioMag;
    public AudioPool? changeClip;

    /// <summary>Lets recruits find the place. Enabled while they can learn here.</summary>
    public Collider zoneCollider = null!;
    public string unitType = "";
    public InstrumentForUnit priceCurrency = InstrumentForUnit.None;
    public bool free;

    /// <summary>Whether the new unit appears where the recruit stood. Otherwise it appears at customSpawnPos.</summary>
    public bool spawnAtUnitToChangePos = true;
    public float customSpawnPos;

    UserDataAccessService _dataAccessor = null!;
    UnitsGlobalManager _unitsGlobalManager = null!;
    GameCurrencyDataAccessor? _coins;
    readonly Queue<Action> _changing = [];
    ProductionBase? _workplace;

    public event Action? RecruitChanged;
    public event Action? onRecruitChangerSettingsChange;

    /// <summary>Raised when the coins or the tools have changed, because <see cref="Obstacle"/> may have changed too.</summary>
    public event Action? onResourcesChecked;

    /// <summary>Null if this trade cannot be learnt.</summary>
    public int? CoinPrice => _dataAccessor.configs.GetUnitConfig(unitType)?.cost.Find(static entry => entry.type == currencyToPayForUnit)?.value;

    /// <summary>Why no recruit can learn here now, or null.</summary>
    public Phrase? Obstacle =>
        free ? null
        : _workplace?.currentProductToMake is not { CurrentCount: > 0 } ? Phrase.Of("build.not-ready")
        : CoinPrice - (_coins?.value ?? 0) is > 0 and var lack ? Phrase.Of("build.short.coins", ("count", lack))
        : null;

    [Inject]
    public void Construct(UnitsGlobalManager unitsGlobalManager, UserDataAccessService dataAccessor) =>
        (_unitsGlobalManager, _dataAccessor) = (unitsGlobalManager, dataAccessor);

    /// <summary>Finishes open changes before the player leaves the day, because they are already paid.</summary>
    [Inject(Optional = true)]
    void Remember(DayMemory? memory) => memory?.EndBeforeLeaving(() => _changing.Count > 0, () =>
    {
        while (_changing.Count > 0) Change();
    });

    protected override void OnEnabled()
    {
        _coins = _dataAccessor.resources.getResource(currencyToPayForUnit);
        _coins?.onValueChange += CheckCoins;
        var wasOpen = zoneCollider.Enabled;
        CheckResources();
        if (!wasOpen && zoneCollider.Enabled) EngineHelper.ColorLog($"Active zone ProdStateChanged{priceCurrency}");
    }

    protected override void OnDisabled() => _coins?.onValueChange -= CheckCoins;

    public void Init(ProductionBase prodBase) => _workplace = prodBase;

    public void ChangeTo(string unitType, InstrumentForUnit price)
    {
        (this.unitType, priceCurrency) = (unitType, price);
        if (CoinPrice is null) Log.Error($"Unit config \"{unitType}\" does not have price of type \"{currencyToPayForUnit}\"");
        onRecruitChangerSettingsChange?.Invoke();
    }

    public void CheckResources()
    {
        if (!free && unitType.Length > 0 && CoinPrice is null)
            Log.Error($"Unit config \"{unitType}\" does not have price of type \"{currencyToPayForUnit}\". Recruit changer is not able to change to this unit");
        var (wasOpen, isEnough) = (zoneCollider.Enabled, free || CoinPrice is not null && Obstacle is null);
        zoneCollider.Enabled = free || isEnough && _workplace is { IsActive: true };
        if (!free) EngineHelper.ColorLog($"{(isEnough ? "Active" : "Deactivate")} zone SomeOfResourcesAmountChanged{priceCurrency}");
        if (!wasOpen && zoneCollider.Enabled) EngineHelper.ColorLog($"Active zone{priceCurrency}");
        onResourcesChecked?.Invoke();
    }

    /// <summary>The recruit is hidden at once, so that the hero cannot call it away during the change.</summary>
    public void RecruitChange(UnitObject recruit)
    {
        if (!free && !TryPay()) return;
        changeParticles?.Play();
        audioMag?.PlayAudio(changeClip);
        var x = spawnAtUnitToChangePos ? recruit.Position.X : customSpawnPos;
        recruit.BelongTo(null);
        recruit.Object.SetActive(false);
        _changing.Enqueue(() =>
        {
            _unitsGlobalManager.EraseUnit(recruit);
            AnalyticsEvents.RecruitProduced(_unitsGlobalManager.spawner.CreateAndSpawnUnit(unitType, x));
            RecruitChanged?.Invoke();
        });
        Delay(ChangeTime, Change);
    }

    void Change()
    {
        if (_changing.TryDequeue(out var change)) change();
    }

    bool TryPay()
    {
        if (_workplace?.currentProductToMake is not { CurrentCount: > 0 } tool)
        {
            // Another pig may have taken the last tool while this one was on its way.
            Log.Error(
                "RecruitChanger error. Amount of resources(instruments) should be enough to change unit class" +
                $"but resources \"{priceCurrency}\" is not enough. Unit change failed");
            return false;
        }
        if (CoinPrice is not { } price || !_dataAccessor.resources.tryDecreaseResourceCount(currencyToPayForUnit, price))
        {
            Log.Error("Something went wrong with unit price. Recruit change will not be performed");
            return false;
        }
        Log.Info(_workplace.IsStoreFull ? "Start production after recruit change" : "Start production already started. Ignoring start command");
        tool.DecreaseProductCount();
        return true;
    }

    void CheckCoins(int coins) => CheckResources();
}
