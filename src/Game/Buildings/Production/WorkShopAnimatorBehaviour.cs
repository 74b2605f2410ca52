namespace Fenholt.Buildings;

/// <summary>Varies the animation of the rest between two shifts.</summary>
public sealed class WorkShopAnimatorBehaviour() : AnimationProbabilityBehaviour(WipePercent)
{
    public const string WipePercent = "WipePercent";
}
