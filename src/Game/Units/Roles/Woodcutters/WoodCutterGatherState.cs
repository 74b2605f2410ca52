namespace Fenholt.Units;

public sealed class WoodCutterGatherState : HeapState
{
    public WoodCutterAnimationController anim = null!;

    /// <summary>Work in a second.</summary>
    public float gatherPower;

    protected override float Distance => 0.8f;

    protected override void Work(GatherRes part)
    {
        anim.Gather(true);
        AddProgress(part, gatherPower * World.Time.Delta);
    }

    protected override void Rest() => anim.Gather(false);
}
