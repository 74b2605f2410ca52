namespace Fenholt.UI;

/// <summary>Rays, sparks and confetti for as long as it is shown. The won day itself stands still.</summary>
public sealed class Triumph : Component
{
    const float SecondsPerRound = 26;

    public required UIRect rays;
    public required ParticleSystem[] particles;

    protected override void OnEnabled()
    {
        rays.Transform.TurnTo(360, SecondsPerRound, TurnWay.Full).Eased(Ease.Linear).Unscaled().Forever();
        foreach (var system in particles) system.Play();
    }

    protected override void OnDisabled() => rays.Transform.KillTweens();
}
