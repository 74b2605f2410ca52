namespace Fenholt.Units;

/// <summary>Bends an archer the way he aims.</summary>
public sealed class Leaning : Component
{
    public Animator animator = null!;
    public RangedAttack ranged = null!;

    public void SetLean() => animator.SetBool(ranged.AngleTypeCheck(AngleType.Low) ? "LeanForward" : "LeanBack", true);

    public void LeanToDefault()
    {
        animator.SetBool("LeanForward", false);
        animator.SetBool("LeanBack", false);
    }
}
