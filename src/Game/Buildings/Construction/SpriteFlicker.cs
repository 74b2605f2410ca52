/*
 * Ties a colour loop to the activation module: its events start and stop the loop, and are only
 * listened to while this component is enabled.
 */
namespace Fenholt.Buildings;

/// <summary>Lets a sprite flicker while the player is near.</summary>
public sealed class SpriteFlicker : Component
{
    public required PictureRenderer flickTarget;
    public float fadeCoef = 0.8f;
    public float flickDuration = 0.5f;
    public Color flickColor = Color.White;
    public required ActivateUponGetCloseModule getCloseActivation;

    Color _defaultColor;

    protected override void OnCreated() => _defaultColor = flickTarget.Color;

    protected override void OnEnabled()
    {
        getCloseActivation.onActivate.AddListener(StartFlicking);
        getCloseActivation.onDeactivate.AddListener(StopFlicking);
    }

    protected override void OnDisabled()
    {
        getCloseActivation.onActivate.RemoveListener(StartFlicking);
        getCloseActivation.onDeactivate.RemoveListener(StopFlicking);
    }

    public void StartFlicking()
    {
        World.Tweens.Kill(flickTarget);
        // Each cycle calls StartFlicking again at its end. With the default times it takes one
        // second; the second half restores only the opacity, so the tint stays.
        flickTarget.ColorTo(flickColor.WithAlpha(fadeCoef), flickDuration).OnComplete(() => flickTarget.FadeTo(1, flickDuration).OnComplete(StartFlicking));
    }

    public void StopFlicking()
    {
        // Breaks the chain of callbacks, which would otherwise start the next cycle, before the
        // first colour returns.
        World.Tweens.Kill(flickTarget);
        flickTarget.ColorTo(_defaultColor.WithAlpha(1), flickDuration);
    }
}
