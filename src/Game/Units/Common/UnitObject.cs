/*
 * Moves a settlement unit and keeps its health, which adds up from its own part, bonfire bonuses
 * and what the hero's aura lends. Injection through Construct must come before OnEnabled, which
 * already uses the game and upgrade managers to count the unit and its bonfires. SetDestination
 * only stores a point or a target; OnFrame then passes it to Movement. InitHealth starts a new
 * base and adds the bonfires again, while SaveState takes bonus and loan out. The keeper and the
 * work zone decide whether a call to the walls or an arrival has any effect.
 */
namespace Fenholt.Units;

/// <summary>
/// A friendly pig of the settlement: its destination, the group it belongs to, and the record that restores it on the next day. Its role adds the
/// states.
/// </summary>
public abstract partial class UnitObject : BaseEntity
{
    public readonly SceneEvent OnDie = [];
    public readonly SceneEvent OnEmptyDestination = [];
    public readonly SceneEvent onHighBaseEquip = [];

    public float reachDistance;

    /// <summary>Where the particles of a hit appear, relative to the feet.</summary>
    public Vector3 offset;
    public Template? hitParticles;
    /// <summary>
    /// Read on enabling and on disabling, so it must not change in between, or the recruit count
    /// gains or loses one.
    /// </summary>
    public bool blockRecruitCountChange;
    public Transform? _modelTransform;
    public StateManager stateManager = null!;
    public BackLantern? Lantern;
    public Fall? fall;

    protected DayNightCycle dayCycle = null!;
    protected UpgradesManager upgManager = null!;
    protected GameManager gameManager = null!;

    List<PictureRenderer> _sprites = [];
    ChestAndBonfireUpgrade? _healthUpg;
    /// <summary>
    /// Number of bonfires already contained in MaxHealth. OwnHealth uses it to take their share out
    /// of the saved health.
    /// </summary>
    int _bonfiresCounted;
    /// <summary>
    /// Sum of the loans not yet taken back, kept apart from Health so that a save can leave it out.
    /// </summary>
    float _lentHealth;
    int _defaultSortingOrder;
    Vector3 _destination;
    Transform? _targetTransform;
    bool _hasDestination;

    public event Action<UnitObject>? onDie;
    public Action<UnitObject>? OnSquaded { get; set; }
    public Action<UnitObject>? OnDefendingWalls { get; set; }
    public Action? OnReleased { get; set; }

    public bool InDungeon { get; set; }
    public bool IgnoreEnemies { get; set; }
    public bool freezeRotation { get; private set; }

    /// <summary>The end of the squad's front row at which the unit joins. Null: it joins the back row.</summary>
    public virtual StackingPosition? FrontPlace => null;

    public Movement Movement { get; set; } = null!;
    public UnitStateDataAccessor? stateData { get; private set; }
    public RecruitmentSystem? recruitmentSystem { get; private set; }
    public HintBar? hint { get; private set; }
    public virtual SortingGroup? Sorting { get; private set; }

    /// <summary>
    /// Empty until InitState has given the unit its record.
    /// </summary>
    public string unitID => stateData?.unit_id ?? "";
    public string unitTypeID => stateData?.unit_type ?? "";

    [Inject]
    public void Construct(DayNightCycle dayCycle, UpgradesManager upgManager, GameManager gameManager) =>
        (this.dayCycle, this.upgManager, this.gameManager) = (dayCycle, upgManager, gameManager);

    /// <summary>The unit has full health until a record is restored.</summary>
    protected override void OnCreated() => MaxHealth = Health;

    protected override void OnEnabled()
    {
        Sorting = Object.GetBelow<SortingGroup>();
        _defaultSortingOrder = Sorting?.Order ?? 0;
        if (!blockRecruitCountChange) gameManager.Pigs.RecruitCount.ChangeValue(1);
        hint = Object.GetBelow<HintBar>();
        _sprites = Object.GetAllBelow<PictureRenderer>();
        recruitmentSystem = Object.Scene!.Find<RecruitmentSystem>();

        _healthUpg = upgManager.CheckForUpgrade<ChestAndBonfireUpgrade>();
        // Leaves early without the upgrade, so setup that each unit needs belongs above this line.
        if (_healthUpg is null) return;
        _healthUpg.onUpgrade += CountBonfires;
        _healthUpg.onAddedBonfire += CountBonfires;
        // Catches up with bonfires added before this unit was enabled, for which it heard no
        // event.
        CountBonfires();
    }

    protected override void OnDisabled()
    {
        if (!blockRecruitCountChange) gameManager.Pigs.RecruitCount.ChangeValue(-1);
        if (_healthUpg is not null)
        {
            _healthUpg.onUpgrade -= CountBonfires;
            _healthUpg.onAddedBonfire -= CountBonfires;
        }
        TellGone();
    }

    protected override void OnFrame() => MoveToDestination();

    public virtual void SetStats(UnitDataAccessor statsData) => InitHealth(statsData.max_hp, statsData.max_hp);

    /// <summary>
    /// The new maximum holds no bonfires yet, so the counter goes back to 0 before they are
    /// counted. With 50 of 100 and two bonfires worth 20 each, the unit gets 60 of 120 and then 70
    /// of 140.
    /// </summary>
    public override void InitHealth(float health, float maxHealth)
    {
        base.InitHealth(health, maxHealth);
        _bonfiresCounted = 0;
        CountBonfires();
    }

    /// <summary>
    /// Returns false whatever the base class answers. The particles are children of the unit and
    /// move along with it.
    /// </summary>
    public override bool ReceiveDamage(float dmg, DamageType dmgType)
    {
        base.ReceiveDamage(dmg, dmgType);
        if (hitParticles is not null) Object.Scene!.Create(hitParticles, Position + offset, parent: Transform);
        return false;
    }

    public virtual void StopHealing() => healParticles?.Stop();

    /// <summary>Raises the maximum health and keeps the percentage.</summary>
    public void HealthUpgrade(float healthValue)
    {
        // Must come before the maximum is raised, because the ratio needs the old one: 50 of 100
        // raised by 20 gives 60 of 120. In the other order Health would end near 58.
        Health += Health / MaxHealth * healthValue;
        MaxHealth += healthValue;
    }

    /// <summary>Adds health that lasts as long as the hero is near.</summary>
    public void LendHealth(float amount)
    {
        _lentHealth += amount;
        AddHealth(amount);
    }

    /// <summary>A unit never dies when the aura ends.</summary>
    public void TakeBackHealth(float amount)
    {
        _lentHealth -= amount;
        // With a loan of 20, a unit at 50 gives it back, but one at 20 or less keeps what it has.
        // The loan is struck off in both cases.
        if (Health > amount) RemoveHealth(amount);
    }

    /// <summary>Overridden by roles that work.</summary>
    public virtual void MultiplyWorkSpeed(float factor) { }

    /// <summary>
    /// Drops the target, which would otherwise overwrite the point on the next frame.
    /// </summary>
    public virtual void SetDestination(Vector3 position)
    {
        (_destination, _targetTransform, _hasDestination) = (position, null, true);
    }

    /// <summary>Follows the target, or stays here if it is null.</summary>
    public virtual void SetDestination(Transform? target)
    {
        _targetTransform = target;
        // Without a living target this is false, and the next frame calls FullStop instead of
        // MoveTo.
        _hasDestination = target.Alive();
        _destination = target.Alive() ? target.Position : Position;
    }

    /// <summary>
    /// Leaves _hasDestination as it is, so a walking unit still gets MoveTo, now with the spot
    /// where it stands.
    /// </summary>
    public void ClearDestination() => (_destination, _targetTransform) = (Position, null);

    /// <summary>
    /// A unit kept by a post ignores this call. StayAndDefenceWalls has no such check and joins the
    /// line without sorting it.
    /// </summary>
    public virtual void DefenceWalls()
    {
        if (IgnoreDefenceWallsCall) return;
        LineToHold.stacking?.TryAddToBack(this, StackingPosition.Front, doSort: true);
    }

    public virtual void StayAndDefenceWalls() =>
        LineToHold.Get<RecruitsStacking>()?.TryAddToBack(this, StackingPosition.Front, doSort: false);

    public void Retreat() => stateManager.SwitchState("flee");

    public virtual void Sit() { }
    public virtual void ToDefault() { }

    /// <summary>Called on arrival. Raises OnEmptyDestination when the unit has no keeper and no work.</summary>
    public void CheckAfterRelease()
    {
        if (Keeper is not null || HasWorkZone || !Movement.Enabled) return;
        OnEmptyDestination.Invoke();
        // Runs after the event, so listeners that a handler has just added to OnReachedDestination
        // are removed as well.
        Movement.OnReachedDestination.RemoveAllListeners();
    }

    public void EquipLantern()
    {
        // In a dungeon the lantern shows at any hour, outside only when the phase is neither
        // Morning nor Day.
        if (InDungeon || dayCycle.CurrentPhase is not (DayPhase.Morning or DayPhase.Day)) Lantern?.ShowLantern();
        else HideLantern();
    }

    public void HideLantern() => Lantern?.HideLantern();

    /// <summary>
    /// Factors build up over calls: 2 followed by 0.5 gives the old size again.
    /// </summary>
    public void MultiplyModelSize(float coef)
    {
        if (_modelTransform is null) Log.Error($"UnitObject MultiplyModelSize failed. Please assign _modelTransform for unit {unitID}");
        else _modelTransform.LocalScale *= coef;
    }

    public void FreezeRotate(bool value) => freezeRotation = value;

    public void Fade(float value, float time)
    {
        foreach (var sprite in _sprites)
        {
            // The list dates from OnEnabled, and a sprite may have been destroyed since.
            if (!sprite.Alive()) continue;
            // Finishes a running fade first, so that two tweens don't pull at the same sprite.
            World.Tweens.Complete(sprite);
            sprite.FadeTo(value, time);
        }
    }

    /// <summary>
    /// Each call adds one more, until DefaultVisibility restores the order found on enabling.
    /// DecreaseVisibilityofUnit sets 0 and doesn't undo a single step.
    /// </summary>
    public void IncreaseVisibilityofUnit() => SetSortingOrder((Sorting?.Order ?? 0) + 1);
    public void DefaultVisibility() => SetSortingOrder(_defaultSortingOrder);
    public void DecreaseVisibilityofUnit() => SetSortingOrder(0);

    DefenceLine LineToHold => gameManager.getRetreatDefenceLineFromPos(Position) ?? gameManager.LastLeftBase;

    void SetSortingOrder(int order)
    {
        if (Sorting is { } sorting) sorting.Order = order;
    }

    void MoveToDestination()
    {
        if (!Movement.Alive() || !Movement.Enabled) return;
        // Copies the target's position each frame. If the target disappears, the last copy remains
        // and the unit still walks there.
        if (_targetTransform.Alive()) (_destination, _hasDestination) = (_targetTransform.Position, true);
        if (_hasDestination) Movement.MoveTo(_destination, reachDistance, freezeRotation);
        else Movement.FullStop();
    }

    // Each bonfire counts once, even if the unit is disabled and enabled again.
    void CountBonfires()
    {
        if (_healthUpg is not { isUpgraded: true }) return;
        // Continues from the bonfires already counted: with 2 counted and 3 standing, health rises
        // once. A lower BonfireCount takes nothing away.
        for (; _bonfiresCounted < _healthUpg.BonfireCount; _bonfiresCounted++) HealthUpgrade(_healthUpg.HealthUpgradeValue);
    }
}
