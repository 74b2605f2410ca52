namespace Fenholt.Practice;

/// <summary>Is seen only when another picture was, at the moment in which it wakes.</summary>
public sealed class RenderersEnableStateBinder : Component
{
    public required Renderer _targetRenderer, _bindableRenderer;

    protected override void OnEnabled() => _bindableRenderer.Enabled = _targetRenderer.Enabled;
}

/// <summary>Is heard whenever it appears.</summary>
public sealed class OnActivateAudioPlayer : PoolAudioPlayer
{
    protected override void OnEnabled() => PlayRandomAudioFromPool();
}

/// <summary>Lets the particles beside it fly whenever it appears.</summary>
public sealed class ParticlesOnActivatePlayer : Component
{
    protected override void OnEnabled()
    {
        var particles = Require<ParticleSystem>();
        particles.Pause();
        particles.Play();
    }
}

/// <summary>Particles come out while it is awake; those that are out live on.</summary>
public sealed class ParticleSystemEmissionOnActiveController : Component
{
    public required ParticleSystem _particleSystem;

    protected override void OnEnabled() => _particleSystem.Play();
    protected override void OnDisabled() => _particleSystem.Stop();
}

/// <summary>A picture elsewhere that comes and goes with this object.</summary>
public sealed class RendererActiveImitator : Component
{
    public required Renderer _renderer;

    protected override void OnEnabled() => _renderer.Enabled = true;
    protected override void OnDisabled() => _renderer.Enabled = false;
}

/// <summary>A picture elsewhere that is seen through while this object sleeps.</summary>
public sealed class SpriteRendererOpacityImitator : Component
{
    public required PictureRenderer _renderer;

    float? _opacity;

    protected override void OnEnabled() => Show(_opacity ??= _renderer.Color.A);
    protected override void OnDisabled() => Show(0);

    void Show(float opacity) => _renderer.Color = _renderer.Color.WithAlpha(opacity);
}

/// <summary>Particles that have been flying for a while when they come into sight.</summary>
public sealed class TimedParticleStart : Component
{
    public required ParticleSystem _particleSystem;
    public float _startTime = 1;

    protected override void OnEnabled()
    {
        _particleSystem.Object.SetActive(true);
        _particleSystem.Clear();
        _particleSystem.Play();
        _particleSystem.Simulate(_startTime);
    }
}
