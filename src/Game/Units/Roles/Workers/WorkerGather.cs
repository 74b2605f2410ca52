/*
 * Gathers from a heap by time, with the animation on during the work and off at rest.
 */
namespace Fenholt.Units;

/// <summary>Gathers with bare hands.</summary>
public sealed class WorkerGather : HeapState
{
    public required WorkerAnimationController anim;

    /// <summary>Work per second.</summary>
    public float gatherPower;

    protected override float Distance => 0.8f;

    protected override void Work(GatherRes part)
    {
        anim.Gather(true);
        // With gatherPower 3 and Delta 0.02 this run adds 0.06.
        AddProgress(part, gatherPower * World.Time.Delta);
    }

    protected override void Rest() => anim.Gather(false);
}
