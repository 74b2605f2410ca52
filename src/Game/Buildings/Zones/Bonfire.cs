/*
 * Manages the seats, light, sound and effects of a fire, while BonfireActive decides when it
 * burns. That state calls EnableFire on entry, offers units a seat through WarmRecruit as it runs,
 * and calls ResetWarming and DisableFire on exit. WarmRecruit fills a seat and LetGo alone empties
 * it. Seat numbers are shared by bonfireSpots and _warming, so both must keep the same length and
 * order.
 */
namespace Fenholt.Buildings;

/// <summary>A fire with seats for idle pigs. The first one makes room for more pigs.</summary>
public sealed class Bonfire : Component, IKeeper
{
    const float OnSeat = 0.5f;

    public Transform[] bonfireSpots = [];
    public required SceneLight bonfireLight;

    static readonly int s_active = Animator.HashOf("Active"), s_idle = Animator.HashOf("Idle");

    /// <summary>Disabled where the fire cannot be lit.</summary>
    public required SceneObject fire;
    public required AudioSource crackle;

    /// <summary>Sparks and smoke.</summary>
    public ParticleSystem[] particles = [];
    public required Animator animator;
    public int _recruitCountToAdd;

    UnitObject?[] _warming = [];
    UpgradesManager _upgradesManager = null!;
    GameManager _gameManager = null!;
    ChestAndBonfireUpgrade? _bonfireUpg;
    UserDataAccessService? _data;

    /// <summary>The sitting pigs by seat. Free seats are null.</summary>
    public IReadOnlyList<UnitObject?> recruitsWarming => _warming;
    /// <summary>
    /// EnableFire and DisableFire do not change this. It stays true while the fire is out because
    /// of a fallen wall.
    /// </summary>
    public bool IsBonfireLit => fire.Active;

    [Inject]
    public void Construct(UpgradesManager upgradesManager, GameManager gameManager) => (_upgradesManager, _gameManager) = (upgradesManager, gameManager);

    [Inject(Optional = true)]
    void Remember(UserDataAccessService? data) => _data = data;

    protected override void OnCreated() => _warming = new UnitObject?[bonfireSpots.Length];

    protected override void OnFirstRun()
    {
        _bonfireUpg = _upgradesManager.CheckForUpgrade<ChestAndBonfireUpgrade>();
        // An upgrade chosen earlier raises no event for this fire, so it is registered directly.
        // AddBonfire ignores repeats, so choosing the upgrade again does not count the fire twice.
        if (_bonfireUpg is { isUpgraded: true }) UpgradeBonfire();
        else if (_bonfireUpg is not null) _bonfireUpg.onUpgrade += UpgradeBonfire;
    }

    protected override void OnDestroyed()
    {
        if (_bonfireUpg is not null) _bonfireUpg.onUpgrade -= UpgradeBonfire;
    }

    public void UpgradeBonfire() => _bonfireUpg!.AddBonfire(this);

    public void EnableFire()
    {
        // Without saved data or a current try the fire still burns, but makes no room. This runs
        // at each lighting, not just the first.
        if (_data?.progress.CurrentTry is { } setTry) _data.CurrentMap!.MakeRoomAtFire(setTry, _recruitCountToAdd);
        bonfireLight.Enabled = true;
        animator.SetTrigger(s_active);
        crackle.Play();
        foreach (var effect in particles) effect.Play();
    }

    public void DisableFire()
    {
        bonfireLight.Enabled = false;
        animator.SetTrigger(s_idle);
        crackle.Stop();
        foreach (var effect in particles) effect.Stop();
    }

    /// <summary>Offers a seat to a unit without work.</summary>
    public void WarmRecruit(UnitObject unit)
    {
        // Passes over units that already have a keeper, since the burning fire asks again on each
        // run. Otherwise the lowest free seat is taken: with seats 0 and 2 occupied, seat 1.
        // Without a free seat, IndexOf gives -1 and nothing happens.
        if (unit is not { Keeper: null, HasWorkZone: false, InDungeon: false } || Array.IndexOf(_warming, null) is not (>= 0 and var seat)) return;
        unit.BelongTo(this);
        _warming[seat] = unit;
        unit.SetDestination(bonfireSpots[seat].Position);
        // A unit less than 0.5 away along X sits at once; the others sit on arrival.
        if (MathF.Abs(unit.Position.X - bonfireSpots[seat].Position.X) < OnSeat) RotateandSit(unit);
        else unit.Movement.OnReachedDestinationRec.AddListener(RotateandSit);
    }

    public void RotateandSit(UnitObject? unit)
    {
        if (unit is null) return;
        // Otherwise the unit would sit down again at its later destinations.
        unit.Movement.OnReachedDestinationRec.RemoveListener(RotateandSit);
        unit.Movement.RotateTowards(Position);
        unit.Sit();
    }

    public void ResetWarming()
    {
        // LetGo may empty seats during this loop, which an array permits and a List would not.
        foreach (var unit in _warming) unit?.BelongTo(null);
    }

    public void LetGo(UnitObject unit)
    {
        // The unit must hold a seat: for others the index is -1 and the assignment throws.
        _warming[Array.IndexOf(_warming, unit)] = null;
        unit.StopHealing();
        unit.Movement.OnReachedDestinationRec.RemoveListener(RotateandSit);
    }
}
