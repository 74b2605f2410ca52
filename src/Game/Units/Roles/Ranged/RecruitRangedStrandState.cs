/*
 * Sets a random goal to the left or right and returns to idle at once, without waiting for the
 * arrival.
 */
namespace Fenholt.Units;

/// <summary>Walks a few steps to either side.</summary>
public class RecruitRangedStrandState : State
{
    public State idleState = null!;
    public UnitObject recruit = null!;
    public float maxWalkDistance;

    public override void Init(IReadOnlyList<object?>? arguments) { }

    public override State? RunCurrentState()
    {
        // With a distance of 3, a start at x 10 gives a goal between 7 and 13.
        recruit.SetDestination(Position + new Vector3(World.Random.Range(-maxWalkDistance, maxWalkDistance), 0, 0));
        return idleState;
    }
}
