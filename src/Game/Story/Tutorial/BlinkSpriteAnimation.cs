namespace Fenholt.Story;

/// <summary>Lets pictures fade and return as long as it is active.</summary>
public sealed class BlinkSpriteAnimation : Component
{
    const float Seconds = 0.7f;

    public Func<IEnumerable<PictureRenderer>> sprites = static () => [];
    public float _endValue = 0.4f;

    readonly List<(PictureRenderer Sprite, Tween Fade)> _tweeners = [];

    protected override void OnEnabled()
    {
        foreach (var sprite in sprites()) _tweeners.Add((sprite, sprite.FadeTo(_endValue, Seconds).Forever(LoopKind.Yoyo)));
    }

    protected override void OnDisabled()
    {
        foreach (var (sprite, fade) in _tweeners)
        {
            fade.Kill();
            if (sprite.Alive()) sprite.Color = sprite.Color.WithAlpha(1);
        }
        _tweeners.Clear();
    }
}
