namespace Fenholt.Practice;

/// <summary>When it is enabled, shows one picture only if another one is visible.</summary>
public sealed class RenderersEnableStateBinder : Component
{
    public required Renderer _targetRenderer, _bindableRenderer;

    protected override void OnEnabled() => _bindableRenderer.Enabled = _targetRenderer.Enabled;
}

/// <summary>Plays a sound whenever it is activated.</summary>
public sealed class OnActivateAudioPlayer : PoolAudioPlayer
{
    protected override void OnEnabled() => PlayRandomAudioFromPool();
}

/// <summary>Starts the particles of its object whenever it is activated.</summary>
public sealed class ParticlesOnActivatePlayer : Component
{
    protected override void OnEnabled()
    {
        var particles = Require<ParticleSystem>();
        particles.Pause();
        particles.Play();
    }
}

/// <summary>Emits particles while it is active. Existing ones live out their time.</summary>
public sealed class ParticleSystemEmissionOnActiveController : Component
{
    public required ParticleSystem _particleSystem;

    protected override void OnEnabled() => _particleSystem.Play();
    protected override void OnDisabled() => _particleSystem.Stop();
}

/// <summary>Shows a picture elsewhere while this object is active.</summary>
public sealed class RendererActiveImitator : Component
{
    public required Renderer _renderer;

    protected override void OnEnabled() => _renderer.Enabled = true;
    protected override void OnDisabled() => _renderer.Enabled = false;
}

/// <summary>Makes a picture elsewhere transparent while this object is inactive.</summary>
public sealed class SpriteRendererOpacityImitator : Component
{
    public required PictureRenderer _renderer;

    float? _opacity;

    protected override void OnEnabled() => Show(_opacity ??= _renderer.Color.A);
    protected override void OnDisabled() => Show(0);

    void Show(float opacity) => _renderer.Color = _renderer.Color.WithAlpha(opacity);
}

/// <summary>Starts particles as if they had already been flying for a while.</summary>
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
