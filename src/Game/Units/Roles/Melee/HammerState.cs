namespace Fenholt.Units;

/// <summary>Work with the hammer, which does something at every blow.</summary>
public abstract class HammerState : WorkState
{
    const string HammerHit = "HammerHit";

    /// <summary>From where it has been at work.</summary>
    const float NextSiteWithin = 8;

    public required UltimateAnimationEvents animEvents;

    [Inject] DayNightCycle _cycle = null!;

    /// <summary>There is nothing left to do here.</summary>
    protected bool IsDone { get; set; }

    public override void RunOnStart()
    {
        IsDone = false;
        base.RunOnStart();
        animEvents.AddCallback(HammerHit, OnHammerHit);
    }

    /// <summary>Whoever is done needs no order for a site beside it that waits for hands. At night nobody begins anything.</summary>
    public override void RunOnExit()
    {
        base.RunOnExit();
        if (!IsDone || recruit is not { Keeper: null, HasWorkZone: false } || _cycle.CurrentPhase == DayPhase.Night) return;
        var next = Object.Scene!.FindAll<ConstructionGroup>().Where(site => site.WantsBuilder && WayTo(site) <= NextSiteWithin).MinBy(WayTo);
        if (next?.Interact(recruit) == true) recruit.SetDestination(next.Position);
    }

    protected override void Stop()
    {
        animEvents.RemoveCallback(HammerHit, OnHammerHit);
        Hammer(false);
        base.Stop();
    }

    protected abstract void Hammer(bool value);
    protected abstract void OnHammerHit();

    float WayTo(ConstructionGroup site) => MathF.Abs(site.Position.X - recruit.Position.X);
}
