namespace Fenholt.Effects;

/// <summary>Fades the whole screen to black, for example when the hero goes through a door.</summary>
public sealed class FadeScreen : Component
{
    public required Image blackPanel;

    public void Fade(float value, float time) => blackPanel.FadeTo(value, time);
}
