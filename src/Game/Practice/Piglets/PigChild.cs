namespace Fenholt.Practice;

/// <summary>A piglet that trots after somebody, or to a place.</summary>
public class PigChild : Component
{
    public required PigChildAnimationController anim;
    public required Movement movement;
    public float reachDistance = 2;

    Transform? _destination;
    Vector3? _place;

    public Movement Movement => movement;

    protected override void OnFrame()
    {
        if (!movement.Enabled) return;
        if ((_destination.Alive() ? _destination.Position : _place) is { } target) movement.MoveTo(target, reachDistance, freezeRotation: false);
        else movement.FullStop();
    }

    public virtual void SetDestination(Transform somebody) => (_destination, _place) = (somebody, null);
    public virtual void SetDestination(Vector3 place) => (_destination, _place) = (null, place);
    public void ClearDestination() => (_destination, _place) = (null, null);
    public void JumpOut() => anim.JumpOut();
}

public sealed class PigChildAnimationController : Component
{
    public void Walk(bool value) => Require<Animator>().SetBool("Walk", value);
    public void JumpOut() => Require<Animator>().SetTrigger("JumpOut");
}
