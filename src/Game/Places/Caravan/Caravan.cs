/*
 * Runs the visits of the caravan from the events of day and sunset. CaravanAppear makes the
 * missing pigs, places everyone either out of view or right at their stands, and starts
 * StartAppear, which waits for the merchant and then opens an offer. The second offer only follows
 * when the first pig is bought or there is none. CaravanDisappear lets the group walk out through
 * StartDisappear, but does nothing while a pig is left. Both walks share _moves, so that one stops
 * the other, and IsHere follows the merchant's active flag.
 */
namespace Fenholt.Places;

/// <summary>
/// Comes each day with a chest and with pigs in chains, which the hero can buy free. It leaves at sunset, unless a pig is
/// still for sale.
/// </summary>
public sealed class Caravan : Component
{
    /// <summary>
    /// Arrived is a tolerance, so the merchant does not have to stop exactly on his stand.
    /// </summary>
    const float Arrived = 0.1f, BehindSecond = 2, distanceInBetween = 3;

    static readonly Wait s_checkTick = Wait.Seconds(0.1f);

    public required Caravan_Merchant merchant;
    public required Caravan_Guardian guard;
    public required Caravan_Donkey donkey;
    public required Caravan_Chest chest;

    /// <summary>The position of the first pig for sale, and the template of both pigs.</summary>
    public required Transform slavePlace;
    public required Template slavePool;
    public required BuyFunc buyFunc;
    public required BuyFunc secondBuyFunc;

    /// <summary>How many more pigs can be offered.</summary>
    public int timesForSlaveToAppear;
    public VideoTutorial[] _caravanTutorial = [];
    public ConversationLine[] _fullRecruitsLine = [];
    public ConversationLine[] _caravanArrivedLine = [];

    /// <summary>Said instead of the usual lines when no more pigs will come.</summary>
    public ConversationLine[] _noSlavesLine = [];

    /// <summary>Half the distance from the middle of the screen to a place that is out of view.</summary>
    public float outOfScreenXPosition;

    /// <summary>
    /// Nothing here takes an offer out again, so each one sells at most one pig while this
    /// component lives.
    /// </summary>
    readonly HashSet<BuyFunc> _sold = [];
    WoodCutterSlaveObject? _slave, _secondSlave;
    int _initialTimes;
    bool _isTold;
    Vector3 _merchantStay, _guardStay, _slaveStay, _donkeyStay;
    CaravanAndTentUpgrade? _caravanUpg;
    Routine? _moves;
    Container _diCont = null!;
    UpgradesManager _upgrades = null!;
    GameManager _gameManager = null!;
    DayMemory _memory = null!;
    AlertsQueueHolder? _alerts;
    TutorialVideoController? _tutorials;
    UserInterface? _interface;

    /// <summary>
    /// Null also if the pig was made but is no longer alive, so ask these properties and not the
    /// fields.
    /// </summary>
    public WoodCutterSlaveObject? FirstSlave => _slave.Alive() ? _slave : null;
    public WoodCutterSlaveObject? SecondSlave => _secondSlave.Alive() ? _secondSlave : null;
    public bool IsHere => merchant.Object.Active;

    /// <summary>
    /// Without a camera this is the caravan's own place, so CaravanAppear finds a distance of 0.
    /// </summary>
    float MiddleOfScreen => World.Drawing.Camera?.Position.X ?? Position.X;
    float WayToEdge => 2 * outOfScreenXPosition;

    [Inject]
    void Construct(Container diCont, UpgradesManager upgrades, GameManager gameManager, DayMemory memory) =>
        (_diCont, _upgrades, _gameManager, _memory) = (diCont, upgrades, gameManager, memory);

    [Inject(Optional = true)]
    void Announce(AlertsQueueHolder? alerts, TutorialVideoController? tutorials, UserInterface? ui) =>
        (_alerts, _tutorials, _interface) = (alerts, tutorials, ui);

    /// <summary>
    /// The stands must be read here, before LineUp or PlaceAtOnce moves anyone away from where the
    /// scene has put them.
    /// </summary>
    protected override void OnCreated()
    {
        (_merchantStay, _guardStay, _slaveStay, _donkeyStay) = (merchant.Position, guard.Position, slavePlace.Position, donkey.Position);
        // Kept before MakeSlave counts down, because each new stage adds it again: with 3 at the
        // start and 1 left, a stage makes 4.
        _initialTimes = timesForSlaveToAppear;
        _caravanUpg = _upgrades.CheckForUpgrade<CaravanAndTentUpgrade>();
        foreach (var offer in (BuyFunc[])[buyFunc, secondBuyFunc])
            if (_memory.IsTaken(offer.Object, () => _sold.Contains(offer)))
                _sold.Add(offer);
        _isTold = _memory.IsTold("the caravan", () => _isTold);
    }

    /// <summary>If a pig is still for sale at night, the caravan is also there when the player returns to the day.</summary>
    protected override void OnFirstRun()
    {
        if (_memory.IsTaken(Object, () => IsHere && (FirstSlave ?? SecondSlave) is not null)) CaravanAppear();
    }

    /// <summary>
    /// Each handler added here must be removed in OnDisabled. One left behind would run twice after
    /// the next enabling, and RestoreSlaveInstantiation would then add its pigs twice.
    /// </summary>
    protected override void OnEnabled()
    {
        DayNightCycle.onDay += CaravanAppear;
        DayNightCycle.onSunset += CaravanDisappear;
        _gameManager.OnNextGameStateLevel += RestoreSlaveInstantiation;
        buyFunc.spot.OnEnter += CheckUnitCount;
        buyFunc.onBought.AddListener(CloseFirst);
        buyFunc.onFailBuy.AddListener(FailBuyEvent);
        secondBuyFunc.onBought.AddListener(CloseSecond);
    }

    protected override void OnDisabled()
    {
        DayNightCycle.onDay -= CaravanAppear;
        DayNightCycle.onSunset -= CaravanDisappear;
        _gameManager.OnNextGameStateLevel -= RestoreSlaveInstantiation;
        buyFunc.spot.OnEnter -= CheckUnitCount;
        buyFunc.onBought.RemoveListener(CloseFirst);
        buyFunc.onFailBuy.RemoveListener(FailBuyEvent);
        secondBuyFunc.onBought.RemoveListener(CloseSecond);
    }

    public void CaravanAppear()
    {
        // Still true while the group walks out, because it is only switched off at the end.
        if (IsHere) return;
        if (FirstSlave is null && HasPigFor(buyFunc)) _slave = MakeSlave(buyFunc);
        // The first pig is already subtracted here, so if only 1 was left, there is no second. The
        // upgrade is asked last, so ValidateAndSpendUpgrade is only read when a pig can really be
        // offered.
        if (SecondSlave is null && HasPigFor(secondBuyFunc) && _caravanUpg is { ValidateAndSpendUpgrade: true }) _secondSlave = MakeSlave(secondBuyFunc);
        // Members only returns pigs that exist, so they have to be made before this.
        foreach (var member in Members()) member.SetActive(true);

        // With outOfScreenXPosition at 8, the group walks in if its stand is less than 16 from the
        // middle of the screen. Otherwise it simply stands there.
        if (MathF.Abs(MiddleOfScreen - Position.X) < WayToEdge) LineUp();
        else PlaceAtOnce();
        _moves?.Stop();
        _moves = StartRoutine(StartAppear());
    }

    public void CaravanDisappear()
    {
        if (!IsHere || FirstSlave is not null || SecondSlave is not null) return;
        _moves?.Stop();
        _moves = StartRoutine(StartDisappear());
    }

    /// <summary>No pig can be bought while the settlement has no room for it.</summary>
    public void CheckUnitCount()
    {
        if (_tutorials is { ShowingTutorial: false } && !TutorialManager.isActive) _tutorials.ShowSeveralTutorials(_caravanTutorial);
        // Asked again at each entry, since the number of pigs may have changed since the last one.
        buyFunc.BuyBlock = _gameManager.Pigs.IsRecruitCapacityFull;
    }

    /// <summary>Each new stage of the town brings more pigs for sale.</summary>
    public void RestoreSlaveInstantiation() => timesForSlaveToAppear += _initialTimes;

    void FailBuyEvent()
    {
        _interface?.Pigs.PlayDoPunchAnimation();
        _alerts?.QueueAlert(_fullRecruitsLine);
    }

    bool HasPigFor(BuyFunc offer) => timesForSlaveToAppear > 0 && !_sold.Contains(offer);

    void CloseFirst()
    {
        // A player who has bought a pig does not need the clips that explain it.
        if (_tutorials is { } clips) Array.ForEach(_caravanTutorial, clips.SetKnown);
        _sold.Add(buyFunc);
        OfferSecond();
    }

    void OfferSecond()
    {
        buyFunc.Object.SetActive(false);
        if (SecondSlave is null) return;
        secondBuyFunc.Object.SetActive(true);
        secondBuyFunc.Restart();
    }

    void CloseSecond()
    {
        _sold.Add(secondBuyFunc);
        secondBuyFunc.Object.SetActive(false);
    }

    WoodCutterSlaveObject MakeSlave(BuyFunc offer)
    {
        // Counted when the pig is offered, not when it is bought. An unsold pig stays in its
        // field, so CaravanAppear neither makes nor counts it again.
        timesForSlaveToAppear--;
        var slave = _diCont.Create(slavePool, _slaveStay, parent: Transform).Require<WoodCutterSlaveObject>();
        slave.SellAt(offer);
        return slave;
    }

    IEnumerable<SceneObject> Members()
    {
        yield return merchant.Object;
        yield return donkey.Object;
        if (FirstSlave is { } first) yield return first.Object;
        if (SecondSlave is { } second) yield return second.Object;
        yield return guard.Object;
    }

    void LineUp()
    {
        // With the middle at 10 and outOfScreenXPosition at 8, the merchant starts at 26, the
        // donkey at 29 and the next member at 32.
        var x = MiddleOfScreen + WayToEdge;
        foreach (var member in Members())
        {
            member.Transform.Position = _merchantStay with { X = x };
            x += distanceInBetween;
        }
    }

    void PlaceAtOnce()
    {
        (merchant.Position, donkey.Position) = (_merchantStay, _donkeyStay);
        if (FirstSlave is { } first) first.Position = _slaveStay;
        if (SecondSlave is { } second) second.Position = _guardStay;
        guard.Position = GuardPlace;
        foreach (var member in Members()) member.Require<Movement>().RotateLeft();
    }

    /// <summary>
    /// A second pig takes the guard's own stand, and he moves 2 to the side, for example from 9 to
    /// 11. Without pigs he fills the place of the first.
    /// </summary>
    Vector3 GuardPlace => SecondSlave is not null ? _guardStay with { X = _guardStay.X + BehindSecond } : FirstSlave is not null ? _guardStay : _slaveStay;

    IEnumerator<Wait> StartAppear()
    {
        FirstSlave?.SetDestination(_slaveStay);
        SecondSlave?.SetDestination(_guardStay);
        guard.SetDestination(GuardPlace);
        merchant.SetDestination(_merchantStay);
        donkey.SetDestination(_donkeyStay);
        while (MathF.Abs(merchant.Position.X - _merchantStay.X) > Arrived) yield return Wait.PhysicsStep;

        // Only the merchant was awaited, so the others may still be walking.
        chest.CloseChestAction();
        chest.RefreshChestAction();
        if (FirstSlave is { } first)
        {
            first.Movement.RotateLeft();
            SecondSlave?.Movement.RotateLeft();
            buyFunc.Object.SetActive(true);
            buyFunc.Restart();
        }
        else OfferSecond();
        // The pigs of this visit are already subtracted: if the last one is on offer now, 0 are
        // left and _noSlavesLine is said.
        if (!_isTold) _alerts?.QueueAlert(timesForSlaveToAppear > 0 ? _caravanArrivedLine : _noSlavesLine);
        _isTold = true;
    }

    IEnumerator<Wait> StartDisappear()
    {
        buyFunc.Object.SetActive(false);
        secondBuyFunc.Object.SetActive(false);
        while (MathF.Abs(merchant.Position.X - MiddleOfScreen) < WayToEdge)
        {
            var way = merchant.Position;
            // The target lies 1 beyond the limit of the loop, so that the merchant passes it and
            // the loop can end. It is set again at each tick, because the camera may have moved.
            merchant.SetDestination(way with { X = MiddleOfScreen + WayToEdge + 1 });
            guard.SetDestination(way with { X = way.X - distanceInBetween });
            donkey.SetDestination(way with { X = way.X - 2 * distanceInBetween });
            yield return s_checkTick;
        }
        // This also switches off the merchant, so IsHere becomes false and the next day can bring
        // the caravan back.
        foreach (var member in Members()) member.SetActive(false);
    }
}
