namespace Fenholt.Buildings;

/// <summary>Tar in front of a wall. Once lit, it sets everything in it on fire, and then it is used up until the next morning.</summary>
public sealed class TarPit : Component, IBurnable
{
    public enum TarType { None, Fire, Slow }

    public ParticleSystem? FireParticles { get; set; }
    public SceneObject? burnLight;
    public SceneObject? tarSpriteHolder;
    public required Template tarBurn;
    public float burnTime = 10;
    public AudioSource? _audioSource;
    public AudioClip? _fireClip;

    /// <summary>Has no effect: all tar burns.</summary>
    public TarType tarType = TarType.Fire;

    /// <summary>Has no effect: tar slows nothing down.</summary>
    public float speedMagnifier = 1;

    DayNightCycle _dayCycle = null!;
    bool _isBurning;
    float _burnedTime;
    int _dayOfFire;

    /// <summary>Components that spread fire set this, too. Tar that is used up does not burn.</summary>
    public bool IsBurning { get => _isBurning; set => _isBurning = value && !recovery; }
    public bool recovery { get; private set; }

    [Inject]
    void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    protected override void OnEnabled()
    {
        DayNightCycle.onMorning += RecoverOnNextDay;
        if (recovery && _dayCycle.dayTime.D > _dayOfFire) RecoverOnNextDay();
    }

    protected override void OnDisabled() => DayNightCycle.onMorning -= RecoverOnNextDay;

    protected override void OnFrame()
    {
        if (_isBurning && (_burnedTime += World.Time.Delta) > burnTime) StopBurn();
    }

    protected override void OnTriggerStay(Collider other)
    {
        if (_isBurning && other.TryGet<IBurnable>(out var burnable)) burnable.Burn(tarBurn);
    }

    public void Burn(Template burnObject) => Burn();

    public void Burn()
    {
        if (_isBurning || recovery) return;
        if (_audioSource is { IsPlaying: false } source) source.PlayOneShot(_fireClip);
        burnLight?.SetActive(true);
        FireParticles?.Play();
        _isBurning = true;
    }

    public void StopBurn()
    {
        _audioSource?.Stop();
        FireParticles?.Stop();
        burnLight?.SetActive(false);
        tarSpriteHolder?.SetActive(false);
        (_isBurning, _burnedTime, recovery, _dayOfFire) = (false, 0, true, _dayCycle.dayTime.D);
    }

    void RecoverOnNextDay()
    {
        tarSpriteHolder?.SetActive(true);
        recovery = false;
    }
}
