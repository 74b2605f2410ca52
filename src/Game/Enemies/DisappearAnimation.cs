/*
 * Fades the sprites out with the animator off, and restores both when the component is enabled
 * again.
 */
namespace Fenholt.Enemies;

/// <summary>Lets a dead enemy fade away.</summary>
public sealed class DisappearAnimation : Component
{
    const float FadeTime = 0.5f;

    public Animator animator = null!;
    public PictureRenderer[] mainSprites = [];
    public bool disableAfterAnim;
    public SceneObject? objectToDisable;

    protected override void OnEnabled() => EnableSprites();

    public void Die()
    {
        animator.Enabled = false;
        World.Tweens.Run(this, 1, 0, FadeTime, SetAlpha).OnComplete(() =>
        {
            if (disableAfterAnim) objectToDisable?.SetActive(false);
        });
    }

    public void EnableSprites()
    {
        // A fade still running would go on lowering the alpha and could switch off objectToDisable
        // after the restore.
        World.Tweens.Kill(this);
        animator.Enabled = true;
        SetAlpha(1);
    }

    void SetAlpha(float alpha)
    {
        // White replaces the sprite's colour, so a tint does not survive this call.
        foreach (var sprite in mainSprites) sprite.Color = Color.White.WithAlpha(alpha);
    }
}
