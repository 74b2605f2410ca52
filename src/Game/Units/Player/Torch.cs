namespace Fenholt.Units;

/// <summary>The hero's torch. He holds it from dusk to morning, unless a place decides otherwise. Light and flame appear once his clip has drawn it.</summary>
public sealed class Torch : Component
{
    public required PlayerAnimatorController animController;
    public SceneLight torchLight = null!;
    public SceneLight rimLightPlayer = null!;
    public SceneLight rimLight = null!;
    public ParticleSystem fireParticles = null!;

    /// <summary>The picture of the fire.</summary>
    public SceneObject flame = null!;

    /// <summary>The picture of the torch in his hand.</summary>
    public SceneObject _torchSpriteRenderer = null!;

    DayNightCycle _dayCycle = null!;
    bool _isDark;

    /// <summary>Whether a place has fixed the state of the torch, so that the hour does not change it.</summary>
    public bool staticTorch { get; private set; }

    [Inject]
    void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    protected override void OnEnabled() => DayNightCycle.OnPhaseChanged += FollowDay;
    protected override void OnDisabled() => DayNightCycle.OnPhaseChanged -= FollowDay;

    protected override void OnFirstRun()
    {
        // Pictures are visible at first, so hide the torch until it is drawn.
        DisableTorchRenderer();
        Shine(false);
        _isDark = true;
        EnableTorch();
    }

    /// <summary>Draws the torch or puts it away, depending on the hour.</summary>
    public void FollowHour()
    {
        _isDark = _dayCycle.IsDark;
        if (_isDark) EnableTorch();
        else DisableTorch();
    }

    public void EnableTorch()
    {
        if (!staticTorch) animController.WithTorch(true);
    }

    public void DisableTorch()
    {
        if (!staticTorch) PutOut();
    }

    public void EnableTorchPermanent()
    {
        staticTorch = true;
        animController.WithTorch(true);
        Shine(true);
    }

    public void DisableTorchPermanent()
    {
        staticTorch = true;
        PutOut();
    }

    public void UndoPermanentTorch() => staticTorch = false;

    public void TryEnableLight()
    {
        if (!staticTorch) Shine(animController.HoldingTorch);
    }

    public void TryDisableTorch()
    {
        if (staticTorch || animController.HoldingTorch) return;
        fireParticles.Stop();
        flame.SetActive(false);
        torchLight.Enabled = false;
    }

    public void EnableTorchRenderer() => _torchSpriteRenderer.SetActive(true);
    public void DisableTorchRenderer() => _torchSpriteRenderer.SetActive(false);

    void PutOut()
    {
        animController.WithTorch(false);
        Shine(false);
    }

    void Shine(bool shines)
    {
        if (shines) fireParticles.Play();
        else fireParticles.Stop();
        flame.SetActive(shines);
        torchLight.Enabled = rimLightPlayer.Enabled = rimLight.Enabled = shines;
    }

    void FollowDay()
    {
        if (_dayCycle.IsDark != _isDark) FollowHour();
    }
}
