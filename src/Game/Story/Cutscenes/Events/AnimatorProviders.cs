/*
 * Resolves two providers to the animators below their transforms, and throws with a different
 * message for a missing provider, transform or animator. GetAnimators returns an AnimatorsPair,
 * which reads both controllers when it is constructed, so a later change of an animator's
 * Controller does not alter the saved ones.
 */
namespace Fenholt.Story;

public readonly record struct AnimatorProviders(TransformProvider? TargetAnimatorProvider, TransformProvider? DonorAnimatorProvider)
{
    public AnimatorsPair GetAnimators()
    {
        if (TargetAnimatorProvider is null || DonorAnimatorProvider is null)
            throw new InvalidOperationException("TargetAnimatorProvider or DonorAnimatorProvider is null!");
        if (TargetAnimatorProvider.GetTransform() is not { } target || DonorAnimatorProvider.GetTransform() is not { } donor)
            throw new InvalidOperationException("In TargetAnimatorProvider or in DonorAnimatorProvider GetTransform() result is null!");
        if (target.Object.GetBelow<Animator>() is not { } played || donor.Object.GetBelow<Animator>() is not { } given)
            throw new InvalidOperationException("TargetTransform or DonorTransform does not contain Animator component!");
        return new(played, given);
    }
}

/// <summary>An animator that acts in a cutscene and the one that it represents, with the controllers that they had before.</summary>
public readonly record struct AnimatorsPair(Animator Target, Animator Donor)
{
    /// <summary>
    /// The initialiser runs in the constructor only; a copy made by a with expression keeps this
    /// value even if it gets another Target.
    /// </summary>
    public AnimatorController? CashedTargetRuntimeController { get; } = Target.Controller;
    public AnimatorController? CashedDonorRuntimeController { get; } = Donor.Controller;
}
