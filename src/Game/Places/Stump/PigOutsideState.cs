/*
 * Gives the pig a new random destination at each interval. When the spot is occupied or the day is
 * over, it calls the pig back and hands over to pigInsideState on arrival.
 */
namespace Fenholt.Places;

/// <summary>Wanders around its stump until the hero comes or the day ends.</summary>
public sealed class PigOutsideState : State
{
    const float AtStump = 0.4f;

    public required RecruitPig pig;
    public required LightWeightSpotRange playerSpot;
    public required State pigInsideState;
    public float pigChangeDestinationTime;
    public required PigStumpEventController controller;
    public required SpriteMask spriteMask;

    readonly Timer pigActionTimer = new();

    public override void RunOnStart()
    {
        controller.ShowPig();
        pigActionTimer.Start();
    }

    public override State? RunCurrentState()
    {
        pigActionTimer.Evaluate(World.Time.Delta);
        if (pigActionTimer.ElapsedTime > pigChangeDestinationTime)
        {
            pig.SetDestination(controller.GetRandomDestination());
            pigActionTimer.Restart();
        }
        if (!playerSpot.CollidedWithObstacle && !controller.IsSleepingTime)
        {
            spriteMask.Enabled = false;
            return this;
        }
        // Set on each call after the timer, so it overrides a random destination chosen just
        // above.
        pig.SetDestination(Position);
        // Only the horizontal distance counts: 0.3 is close enough, 0.5 is not. At night the pig
        // also goes through pigInsideState, which sends it on to sleep.
        return MathF.Abs(pig.Position.X - Position.X) <= AtStump ? pigInsideState : this;
    }

    public override void RunOnExit() => pigActionTimer.Stop();
}
