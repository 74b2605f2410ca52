/*
 * Gathers from a heap by time, with an animation and dust that go on with the work and off at
 * rest.
 */
namespace Fenholt.Units;

public sealed class WoodCutterGatherState : HeapState
{
    public required WoodCutterAnimationController anim;

    /// <summary>Work per second.</summary>
    public float gatherPower;

    /// <summary>The dust of the work.</summary>
    public ParticleSystem? gatherParticle;

    protected override float Distance => 0.8f;

    protected override void Work(GatherRes part)
    {
        anim.Gather(true);
        // Work comes again and again, so the dust starts only when it is not playing yet.
        if (gatherParticle is { IsPlaying: false }) gatherParticle.Play();
        AddProgress(part, gatherPower * World.Time.Delta);
    }

    protected override void Rest()
    {
        anim.Gather(false);
        gatherParticle?.Stop();
    }
}
