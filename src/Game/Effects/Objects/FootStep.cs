namespace Fenholt.Effects;

/// <summary>Dust at the start of a sprint and at each of its steps.</summary>
public sealed class FootStep : Component
{
    public required Template footStepParticle;
    public required Template footStepStart;
    public float effectCooldown = 0.4f;

    double _lastStart;
    bool _isStartEffectPlayed = true;
    bool _isSprinting;

    /// <summary>In real time, which a pause does not stop.</summary>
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
