namespace Fenholt.Effects;

/// <summary>Moves the sun or the moon across the sky.</summary>
public sealed class Celestial : Component
{
    public required BezierPath movePath;
    public required SpriteRenderer spriteRenderer;

    /// <summary>The fraction of the path at which it appears.</summary>
    public float headStart;

    Sprite? _defaultSprite;

    protected override void OnFirstRun() => _defaultSprite = spriteRenderer.Sprite;

    public void Hide() => Object.SetActive(false);
    public void Appear() => Object.SetActive(true);
    public void ChangeSprite(Sprite sprite) => spriteRenderer.Sprite = sprite;
    public void ChangeToDefaultSprite() => spriteRenderer.Sprite = _defaultSprite ?? spriteRenderer.Sprite;

    /// <summary>The position is local, because the sky moves with the camera.</summary>
    public void Move(float t) => Transform.LocalPosition = movePath.At(float.Lerp(headStart, 1, t));
}
