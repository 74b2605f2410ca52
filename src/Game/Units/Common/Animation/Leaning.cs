namespace Fenholt.Units;

/// <summary>Bends an archer in the direction in which he aims.</summary>
public sealed class Leaning : Component
{
    public required Animator animator;
    public required RangedAttack ranged;

    public void SetLean() => animator.SetBool(ranged.AngleTypeCheck(AngleType.Low) ? "LeanForward" : "LeanBack", true);

    public void LeanToDefault()
    {
        animator.SetBool("LeanForward", false);
        animator.SetBool("LeanBack", false);
    }
}
