/*
 * Starts an endless turn of the rays and plays the particle systems when enabled, and ends the
 * turn when disabled.
 */
namespace Fenholt.UI;

/// <summary>Shows rays, sparks and confetti. The more buildings are in ruins, the less confetti falls.</summary>
public sealed class Triumph : Component
{
    const float SecondsPerRound = 26, PapersPerSecond = 7;

    public required UIRect rays;
    public required ParticleSystem[] confetti;
    public required ParticleSystem[] sparks;

    UserDataAccessService? _data;

    [Inject(Optional = true)]
    void Construct(UserDataAccessService? data) => _data = data;

    protected override void OnEnabled()
    {
        rays.Transform.TurnTo(360, SecondsPerRound, TurnWay.Full).Eased(Ease.Linear).Unscaled().Forever();
        var ruins = _data?.progress.CurrentTry?.won_day?.ruins ?? 0;
        // Without ruins each confetti system emits 7 papers a second, with one 3.5, with six 1.
        // Missing data counts as no ruins.
        foreach (var color in confetti) color.Rate = PapersPerSecond / (1 + ruins);
        foreach (var system in confetti.Concat(sparks)) system.Play();
    }

    protected override void OnDisabled() => rays.Transform.KillTweens();
}
