/*
 * A routine on the host compares the distance four times a second and calls one of two actions,
 * until it is stopped or the target is gone.
 */
namespace Fenholt.Story;

/// <summary>Reports at regular intervals whether the player is near a target.</summary>
public sealed class TutorialDistanceTracker(Component host, Transform player)
{
    const float Near = 10, Interval = 0.25f;

    Routine? _checking;

    public void Activate(Action near, Action far, Transform to)
    {
        Deactivate();
        _checking = host.StartRoutine(Check(near, far, to));
    }

    public void Deactivate() => _checking?.Stop();

    IEnumerator<Wait> Check(Action near, Action far, Transform to)
    {
        for (; to.Alive(); )
        {
            // Called at each check, not only on a change; exactly 10 still counts as near.
            if (Vector3.Distance(player.Position, to.Position) <= Near) near();
            else far();
            yield return Wait.Seconds(Interval);
        }
    }
}
