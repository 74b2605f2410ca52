/*
 * Works out how long a state's clip still runs and looks up animator parameters by name.
 */
namespace Fenholt.Units;

public static class AnimatorUtilities
{
    /// <summary>The seconds left in the current cycle.</summary>
    public static float GetRemainingTime(AnimatorStateInfo stateInfo)
    {
        // The whole part counts finished cycles, so only the fraction matters: 2.25 at a length of
        // 4 seconds leaves 3.
        var passed = (float)(stateInfo.NormalizedTime - Math.Truncate(stateInfo.NormalizedTime));
        var left = stateInfo.Length * (1 - passed);
        return left == 0 ? stateInfo.Length : left;
    }

    public static float GetCurrentAnimationRemainingTime(Animator animator, int layer) => GetRemainingTime(animator.StateOf(layer));

    public static bool TryGetAnimatorParam(Animator animator, string paramName, out int hash)
    {
        var isThere = animator.Has(paramName);
        // The 0 is only a filler, so use the hash only if the result is true.
        hash = isThere ? Animator.HashOf(paramName) : 0;
        return isThere;
    }
}
