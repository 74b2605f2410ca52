namespace Fenholt.Units;

/// <summary>Fights with a staff, and can kill vampires that lie on the ground.</summary>
public sealed class Monk : Defender
{
    public required MonkAnimationController anim;

    protected override bool IsBusy => base.IsBusy || HasWorkZone;

    public override void Sit() => anim.Sit();
}
