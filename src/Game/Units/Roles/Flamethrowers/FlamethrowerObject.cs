namespace Fenholt.Units;

/// <summary>Burns whatever comes near, as long as there is oil in the tank.</summary>
public sealed class FlamethrowerObject : Defender
{
    public FlamethrowerAnimationController _animationController = null!;

    public override StackingPosition? FrontPlace => StackingPosition.Back;

    protected override bool IsBusy => base.IsBusy || HasWorkZone;

    protected override void ListenForCall(bool listens)
    {
        DayNightCycle.onNight -= DefenceWalls;
        if (listens) DayNightCycle.onNight += DefenceWalls;
    }

    public override void SetStats(UnitDataAccessor statsData)
    {
        base.SetStats(statsData);
        // The flame goes one way.
        var (box, reach) = (attackType!.attackBox!, statsData.combat_params.range / 2);
        box.Center = box.Center with { X = reach };
        box.Size = box.Size with { X = reach };
    }

    public override void Sit() => _animationController.Sit();

    /// <summary>Back to the hero: before the others, unless there is nothing in the tank.</summary>
    public void Rejoin(bool isEmpty)
    {
        if (recruitmentSystem is not { } squad) return;
        if (isEmpty) squad.TryAddToBack(this);
        else squad.TryAddToFront(this, StackingPosition.Back);
    }
}
