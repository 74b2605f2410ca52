/*
 * Sends the unit to the walls at a sprint with its shooting stopped. RunOnStart gives the order
 * once, and RunCurrentState then only checks whether the flight is over.
 */
namespace Fenholt.Units;

/// <summary>Flees behind the walls.</summary>
public class RecruitRangedFleeState : State
{
    public State idleState = null!;
    public UnitObject recruit = null!;
    public RecruitRangedAnimationController animController = null!;

    /// <summary>Finds lines that count as reached.</summary>
    public LightWeightSpotRange _localSpot = null!;

    GameManager _gameManager = null!;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    public override void Init(IReadOnlyList<object?>? arguments) { }

    public override void RunOnStart()
    {
        recruit.FreezeRotate(false);
        recruit.DefenceWalls();
        recruit.Movement.Sprint();
        animController.StopShoot();
        animController.UnShoot();
    }

    public override State? RunCurrentState()
    {
        // The flight goes on only while all three hold: the unit is not occupied, it is outside,
        // and no defence line is in range.
        if (!recruit.Occupied && _gameManager.IsOutside(recruit, by: 0) && !_localSpot.Contains<DefenceLine>()) return this;
        recruit.Movement.UnSprint();
        return idleState;
    }
}
