/*
 * Swaps the sprite shown on the string, using the renderer found at creation, even an inactive
 * one.
 */
namespace Fenholt.Practice;

/// <summary>The arrow on a string.</summary>
public sealed class ArrowHolderAnim : Component
{
    SpriteRenderer? _spriteRenderer;

    protected override void OnCreated() => _spriteRenderer = Object.GetBelow<SpriteRenderer>(includeInactive: true);

    public void ChangeAnimationSprite(Sprite? arrowSprite)
    {
        // Without a renderer the call does nothing.
        if (_spriteRenderer is not null) _spriteRenderer.Sprite = arrowSprite;
    }
}
