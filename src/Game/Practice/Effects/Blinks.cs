namespace Fenholt.Practice;

/// <summary>Blinks in its own colour, which is mixed into the drawing.</summary>
public sealed class SpriteBlinkWithCustomColor : SpriteBlink
{
    public required ChangeColor _changeColor;
    public Color _blinkColor = Color.White;

    public override Color GetBlinkColor() => _blinkColor;
    public override void Blink() => _changeColor.SwitchColor(_blinkColor, BlinkDuration, SpriteToBlink.Count > 0 ? SpriteToBlink : null);
}

/// <summary>Fades a picture of the interface out, again and again.</summary>
public sealed class ColorBlink : Component
{
    public required float _blinkTime;

    protected override void OnFirstRun() => Require<Image>().FadeTo(0, _blinkTime).Unscaled().Forever();
}
