namespace Fenholt.Units;

/// <summary>Burns enemies that come near while there is oil in the tank.</summary>
public sealed class FlamethrowerObject : Defender
{
    public required FlamethrowerAnimationController _animationController;

    public Flamethrower_FuelContainer _fuelContainer = null!;

    /// <summary>He joins the back row while the tank is empty and not being refilled.</summary>
    public override StackingPosition? FrontPlace => _fuelContainer is { Empty: true, Reloading: false } ? null : StackingPosition.Back;

    protected override bool IsBusy => base.IsBusy || HasWorkZone;

    protected override void ListenForCall(bool listens)
    {
        DayNightCycle.onNight -= DefenceWalls;
        gameManager.OnBaseRemoved -= DefenceWalls;
        if (!listens) return;
        DayNightCycle.onNight += DefenceWalls;
        gameManager.OnBaseRemoved += DefenceWalls;
    }

    public override void SetStats(UnitDataAccessor statsData)
    {
        base.SetStats(statsData);
        // The flame only reaches forwards.
        var (box, reach) = (AttackType!.attackBox!, statsData.combat_params.range / 2);
        box.Center = box.Center with { X = reach };
        box.Size = box.Size with { X = reach };
    }

    public override void Sit() => _animationController.Sit();
}
