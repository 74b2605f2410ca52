/*
 * Steers a piglet in each frame towards a transform or a fixed place, and passes animation states
 * to its Animator. Setting one kind of destination clears the other.
 */
namespace Fenholt.Practice;

/// <summary>A piglet that follows a character or goes to a place.</summary>
public class PigChild : Component
{
    public required PigChildAnimationController anim;
    public required Movement Movement { get; set; }
    public float reachDistance = 2;

    Transform? _destination;
    Vector3? _place;

    protected override void OnFrame()
    {
        if (!Movement.Enabled) return;
        // The position is read anew in each frame, so a moving target is followed. If the target
        // is destroyed, _place is null as well, and the piglet stops.
        if ((_destination.Alive() ? _destination.Position : _place) is { } target) Movement.MoveTo(target, reachDistance, freezeRotation: false);
        else Movement.FullStop();
    }

    public virtual void SetDestination(Transform target) => (_destination, _place) = (target, null);
    public virtual void SetDestination(Vector3 place) => (_destination, _place) = (null, place);
    public void ClearDestination() => (_destination, _place) = (null, null);
    public void JumpOut() => anim.JumpOut();
}

public sealed class PigChildAnimationController : Component
{
    public void Walk(bool value) => Require<Animator>().SetBool("Walk", value);
    public void JumpOut() => Require<Animator>().SetTrigger("JumpOut");
}
