/*
 * Takes a unit into a production building and hides it there. A unit sent by the player walks as
 * in LastWayState and enters through Arrive. A restored unit gets its building in Init and enters
 * on its first RunCurrentState, without the walk. Both ways meet in Enter.
 */
namespace Fenholt.Units;

/// <summary>Works inside a building, unseen, until enemies come or the player releases it.</summary>
public abstract class WorkInBaseState : LastWayState
{
    GameManager _gameManager = null!;
    ProductionBase? _savedPlace;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    public override void Init(IReadOnlyList<object?>? arguments)
    {
        // The building's ID is the second argument, the same position at which Enter saves it.
        if (arguments is [_, string buildingID, ..]) _savedPlace = _gameManager.structures.Find(buildingID) as ProductionBase;
    }

    public override State? RunCurrentState()
    {
        if (_savedPlace is not { } saved) return base.RunCurrentState();
        // Cleared before entering, so the restored place is used once and later runs walk
        // normally.
        _savedPlace = null;
        Enter(saved);
        return idleState;
    }

    protected override void Arrive()
    {
        if (recruit.WorkZone is WorkInBaseInteractionZone door) Enter(door.ProdBase);
    }

    void Enter(ProductionBase prodBase)
    {
        ClearStateData();
        // A unit that the building refuses stays visible and keeps its group.
        if (!prodBase.tryAssignRecruit(recruit, recruit.Retreat)) return;
        // At sunset the unit may have been called to a wall on the way.
        recruit.BelongTo(null);
        recruit.Position = recruit.Position with { X = prodBase.Position.X };
        changeStateArgsFunc?.Invoke(DataStrings.UnitState.Headers.stateManager, [stateID, prodBase.buildingID, "workingInBase"], true);
        recruit.Object.SetActive(false);
    }
}

public sealed class WoodCutterWorkInBaseState : WorkInBaseState;
public sealed class CivilianWorkInBaseState : WorkInBaseState;
