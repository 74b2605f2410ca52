/*
 * Passes the spider's actions on to its animator and can fade the loose layers out in a coroutine.
 */
namespace Fenholt.Enemies;

public sealed class ExplodeSpiderAnimationController : Component
{
    const float LayerStep = 0.2f;
    const float LayerPause = 0.3f;

    static readonly string[] s_bodyLayers = ["Head", "Body", "Floating Parts", "Goo"];

    public required Animator anim;
    public float layerTime = 1;

    /// <summary>
    /// Refills the countdown, so that a reused spider starts its next fade from the top.
    /// </summary>
    protected override void OnEnabled() => layerTime = 1;

    public void Walk(bool value) => anim.SetBool("Walk", value);
    public void JumpPrepare(bool value) => anim.SetBool("JumpPrepare", value);
    public void JumpReady(bool value) => anim.SetBool("JumpReady", value);
    public void Die() => anim.SetTrigger("Die");
    public void ResetAnimator() => anim.Rebind();

    /// <summary>Fades out the movement of loose body parts step by step.</summary>
    public void DisableLayers() => StartRoutine(FadeLayers());

    IEnumerator<Wait> FadeLayers()
    {
        while (true)
        {
            layerTime -= LayerStep;
            // The weights go 0.8, 0.6, 0.4, 0.2 and about 0. Rounding can leave a tiny rest, and
            // the further step then falls below zero, which Max turns into 0.
            foreach (var layer in s_bodyLayers) anim.SetLayerWeight(anim.LayerIndex(layer), MathF.Max(layerTime, 0));
            if (layerTime <= 0) yield break;
            yield return Wait.Seconds(LayerPause);
        }
    }
}
