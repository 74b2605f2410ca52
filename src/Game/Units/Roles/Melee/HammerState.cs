/*
 * Adds the callback for blows on start and removes it in Stop, so that blows count only while the
 * work lasts.
 */
namespace Fenholt.Units;

/// <summary>Work with a hammer. The animation reports each blow.</summary>
public abstract class HammerState : WorkState
{
    const string HammerHit = "HammerHit";

    public required UltimateAnimationEvents animEvents;

    public override void RunOnStart()
    {
        base.RunOnStart();
        animEvents.AddCallback(HammerHit, OnHammerHit);
    }

    protected override void Stop()
    {
        animEvents.RemoveCallback(HammerHit, OnHammerHit);
        Hammer(false);
        base.Stop();
    }

    /// <summary>
    /// Stop passes false even if the hammering never began.
    /// </summary>
    protected abstract void Hammer(bool value);
    protected abstract void OnHammerHit();
}
