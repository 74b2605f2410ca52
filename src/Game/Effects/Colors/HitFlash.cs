namespace Fenholt.Effects;

/// <summary>Lets a figure flash for a moment when it is hit. It is disabled in between.</summary>
public sealed class HitFlash : Component
{
    /// <summary>The colour for the player's own side.</summary>
    public static readonly Color OfFriends = Color.Hex("#ff5a4a");

    public required PictureRenderer picture;
    public Color color = Color.White;
    public float strength = 0.5f;
    public float seconds = 0.14f;

    ChangeColor? _changeColor;
    float _left;

    public HitFlash() => Enabled = false;

    protected override void OnCreated()
    {
        if (Object.GetAbove<BaseEntity>() is not { } body) return;
        _changeColor = body.Get<ChangeColor>();
        body.onReceiveDamage.Bind(Flash);
    }

    // HitFlash and ChangeColor write the same values, and the effects of ChangeColor are more important.
    bool IsTaken => _changeColor is { colorChangeInProgress: true };

    protected override void OnFrame()
    {
        if (IsTaken)
        {
            Enabled = false;
            return;
        }
        _left -= World.Time.Delta;
        Show(strength * MathF.Max(_left / seconds, 0));
        if (_left <= 0) Enabled = false;
    }

    public void Flash()
    {
        if (IsTaken) return;
        _left = seconds;
        Show(strength);
        Enabled = true;
    }

    void Show(float share)
    {
        var material = picture.Material ??= new Material();
        // A burning figure uses another shader, which has no flash.
        if (material.Shader == SpriteShader.Effect) (material.Color, material.Lerp) = (color, share);
    }
}
