namespace Fenholt.Effects;

/// <summary>The sun or the moon on its way across the sky.</summary>
public sealed class Celestial : Component
{
    public required BezierPath movePath;
    public required SpriteRenderer spriteRenderer;

    /// <summary>The share of its way that lies behind it when it appears.</summary>
    public float headStart;

    Sprite? _defaultSprite;

    protected override void OnFirstRun() => _defaultSprite = spriteRenderer.Sprite;

    public void Hide() => Object.SetActive(false);
    public void Appear() => Object.SetActive(true);
    public void ChangeSprite(Sprite sprite) => spriteRenderer.Sprite = sprite;
    public void ChangeToDefaultSprite() => spriteRenderer.Sprite = _defaultSprite ?? spriteRenderer.Sprite;

    /// <summary>The path belongs to the sky, which moves with the camera.</summary>
    public void Move(float t) => Transform.LocalPosition = movePath.At(float.Lerp(headStart, 1, t));
}
