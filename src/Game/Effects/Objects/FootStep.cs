namespace Fenholt.Effects;

/// <summary>The dust of who starts to sprint, and of each step after that.</summary>
public sealed class FootStep : Component
{
    public required Template footStepParticle;
    public required Template footStepStart;
    public float effectCooldown = 0.4f;

    double _lastStart;
    bool _isStartEffectPlayed = true;
    bool _isSprinting;

    /// <summary>On the wall's clock, which no pause stops.</summary>
    protected override void OnFirstRun() => _lastStart = World.Time.Real;

    public void OnSprintStarted()
    {
        _isSprinting = true;
        _isStartEffectPlayed = World.Time.Real - _lastStart < effectCooldown;
    }

    public void OnMoveStarted()
    {
        if (!_isSprinting || _isStartEffectPlayed) return;
        _lastStart = World.Time.Real;
        PlayStartSprintEffect();
        _isStartEffectPlayed = true;
    }

    public void OnSprintStopped() => (_isStartEffectPlayed, _isSprinting) = (true, false);

    public void PlayStartSprintEffect() => Object.Scene!.Create(footStepStart, Position);
    public void PlaySprintEffect() => Object.Scene!.Create(footStepParticle, Position);
}
