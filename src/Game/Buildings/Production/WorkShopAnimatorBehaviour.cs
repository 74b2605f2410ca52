namespace Fenholt.Buildings;

/// <summary>Belongs to the rest between two shifts: each new one looks a little different.</summary>
public sealed class WorkShopAnimatorBehaviour() : AnimationProbabilityBehaviour(WipePercent)
{
    public const string WipePercent = "WipePercent";
}
