namespace Fenholt.Units;

/// <summary>Builds, farms and clears the ground, and defends itself with a pitchfork.</summary>
public sealed class WorkerObject : WorkerUnit, IKnockable
{
    public required WorkerAnimationController animController;

    /// <summary>Stands too firmly on the ground.</summary>
    public void KnockBack(float force, Vector3 direction) { }

    public override void Sit() => animController.Sit();
}
