namespace Fenholt.Units;

/// <summary>Builds, farms, clears heaps, and defends itself with a pitchfork.</summary>
public sealed class WorkerObject : WorkerUnit, IKnockable
{
    public required WorkerAnimationController animController;

    /// <summary>Does nothing: a worker stands too firmly to be knocked back.</summary>
    public void KnockBack(float force, Vector3 direction) { }

    public override void Sit() => animController.Sit();
}
