namespace Fenholt.Practice;

/// <summary>Blinks in a colour of its own, mixed into the drawing instead of over it.</summary>
public sealed class SpriteBlinkWithCustomColor : SpriteBlink
{
    public required ChangeColor _changeColor;
    public Color _blinkColor = Color.White;

    public override Color GetBlinkColor() => _blinkColor;
    public override void Blink() => _changeColor.SwitchColor(_blinkColor, BlinkDuration, SpriteToBlink.Count > 0 ? SpriteToBlink : null);
}

/// <summary>A picture of the interface that fades away, again and again.</summary>
public sealed class ColorBlink : Component
{
    public required float _blinkTime;

    protected override void OnFirstRun() => Require<Image>().FadeTo(0, _blinkTime).Unscaled().Forever();
}
