namespace Fenholt.Effects;

/// <summary>Hides the whole view behind black, as when the hero goes through a door.</summary>
public sealed class FadeScreen : Component
{
    public required Image blackPanel;

    public void Fade(float value, float time) => blackPanel.FadeTo(value, time);
}
