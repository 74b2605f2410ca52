/*
 * Starts an endless fade on each picture when enabled, and ends it when disabled. The pictures are
 * requested anew each time and kept with their fades, so that disabling stops exactly the ones
 * that were started. An optional light hangs below the first picture's object and lives only as
 * long as the blinking.
 */
namespace Fenholt.Story;

/// <summary>Lets pictures fade out and in repeatedly while it is active.</summary>
public sealed class BlinkSpriteAnimation : Component
{
    const float Seconds = 0.7f;

    static readonly Color s_shine = Color.Hex("#ffe9a8").WithAlpha(0.4f);

    public Func<IEnumerable<PictureRenderer>> sprites = static () => [];
    public float _endValue = 0.4f;

    /// <summary>A light behind the pictures, or null.</summary>
    public string? _backgroundSprite;
    public Vector3 _backgroundPosition;
    public Vector3 _backgroundScale = Vector3.One;

    readonly List<(PictureRenderer Sprite, Tween Fade)> _tweeners = [];
    SceneObject? _background;

    protected override void OnEnabled()
    {
        foreach (var sprite in sprites()) _tweeners.Add((sprite, sprite.FadeTo(_endValue, Seconds).Forever(LoopKind.Yoyo)));
        // Without a picture there is no object to which the light could be attached.
        if (_backgroundSprite is null || _tweeners.Count == 0) return;
        _background = new SceneObject("Background")
        {
            Position = _backgroundPosition, Scale = _backgroundScale,
            Components = { new SpriteRenderer { Picture = _backgroundSprite, Layer = SortingLayer.Default, Color = s_shine } },
        };
        _tweeners[0].Sprite.Object.Children.Add(_background);
    }

    protected override void OnDisabled()
    {
        foreach (var (sprite, fade) in _tweeners)
        {
            fade.Kill();
            // A picture may have been destroyed during the fade. The others become fully opaque,
            // whatever their alpha was before.
            if (sprite.Alive()) sprite.Color = sprite.Color.WithAlpha(1);
        }
        _tweeners.Clear();
        _background?.Destroy();
        _background = null;
    }
}
