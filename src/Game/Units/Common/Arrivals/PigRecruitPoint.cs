/*
 * Alternates between two phases told apart by _civ: while it is null the timer runs, otherwise a
 * villager is on offer. OnPhysicsStep moves from the first phase to the second through Offer.
 * Purchase, death, removal and disabling of the point all lead back through Wait, which closes the
 * offer and restarts the timer.
 */
namespace Fenholt.Units;

/// <summary>Villagers wait here one after another. The player pays them to join the settlement.</summary>
public sealed class PigRecruitPoint : Component
{
    /// <summary>Game seconds until the next one comes.</summary>
    public float timeForCivToSpawn;

    /// <summary>The villager's price. Active while a villager waits.</summary>
    public required BuyFunc buyFunc;
    /// <summary>
    /// Needs at least one entry, because Offer draws an index from it.
    /// </summary>
    public Template[] civilianTemplates = [];
    public required Transform civSpawnPoint;

    readonly Timer _timer = new();
    Container _diContainer = null!;
    GameManager _gameManager = null!;
    UnitsGlobalManager _units = null!;
    Civilian? _civ;

    [Inject]
    void Construct(Container diContainer, GameManager gameManager, UnitsGlobalManager units) =>
        (_diContainer, _gameManager, _units) = (diContainer, gameManager, units);

    protected override void OnFirstRun() => _timer.Restart();

    protected override void OnDisabled()
    {
        if (_civ is null) return;
        // An unpaid villager does not outlive the point's active time.
        if (_civ.Alive()) _civ.Object.Destroy();
        Wait();
    }

    protected override void OnPhysicsStep()
    {
        // Updated on each step, also during an offer, because the room can change while the
        // villager waits.
        buyFunc.BuyBlock = _gameManager.Pigs.IsRecruitCapacityFull;
        if (_civ is not null)
        {
            // A dead villager cannot be hired.
            if (!_civ.Alive() || _civ.Health <= 0) Wait();
            return;
        }
        _timer.Evaluate(World.Time.Delta);
        if (_timer.ElapsedTime >= timeForCivToSpawn) Offer();
    }

    void Offer()
    {
        buyFunc.Object.SetActive(true);
        _civ = _diContainer.Create(civilianTemplates[World.Random.Range(0, civilianTemplates.Length)], civSpawnPoint.Position).Require<Civilian>();
        // Until paid for, the villager neither moves nor runs its own logic.
        Wake(_civ, false);
        _civ.anim.Spawn();
        buyFunc.Restart();
        // Wait removes this listener again. If it stayed, the next purchase would run Join twice,
        // the second time without a villager.
        buyFunc.onBought.AddListener(Join);
    }

    void Join()
    {
        // Kept in a local, because Wait clears the field.
        var civ = _civ!;
        Wait();
        Wake(civ, true);
        _units.spawner.Enlist(civ);
    }

    void Wait()
    {
        _civ = null;
        buyFunc.onBought.RemoveListener(Join);
        buyFunc.Object.SetActive(false);
        _timer.Restart();
    }

    static void Wake(Civilian civ, bool isAwake) => civ.Movement.Enabled = civ.stateManager.Enabled = civ.Enabled = isAwake;
}
