namespace Fenholt.Units;

/// <summary>Fights with the staff, and knows the words after which a vampire stays down.</summary>
public sealed class Monk : Defender
{
    public required MonkAnimationController anim;

    protected override bool IsBusy => base.IsBusy || HasWorkZone;

    public override void Sit() => anim.Sit();
}
