namespace Fenholt.Effects;

/// <summary>The sounds of a character for each occasion. Missing ones are silent.</summary>
public sealed class CharacterSounds : Component
{
    /// <summary>At this height above the ground a character stands on a building.</summary>
    const float HighUp = 1;

    public AudioPool? steps;

    /// <summary>For steps on bridges, towers and walls.</summary>
    public AudioPool? stepsOnWood;

    /// <summary>The height of the road relative to this object.</summary>
    public float ground = float.PositiveInfinity;

    /// <summary>Whether its steps and cries are thinned out in a crowd.</summary>
    public bool isOneOfMany = true;
    public AudioPool? strike;
    public AudioPool? hurt;
    public AudioPool? death;

    /// <summary>Played at random intervals between the shortest and the longest pause in seconds.</summary>
    public AudioPool? idle;
    public Vector2 idlePause = new(5, 18);

    AudioManager _manager = null!;
    AudioSource _source = null!;
    SoundGlobalSettings? _running;
    float _idleIn;
    long _hurtInFrame;
    bool _isDead;

    /// <summary>Set by a <see cref="WoodenFloor"/>.</summary>
    public bool IsOnWood { get; set; }

    [Inject(Optional = true)]
    public void Construct(SoundGlobalSettings? running) => _running = running;

    protected override void OnCreated() => (_manager, _source) = (Require<AudioManager>(), Require<AudioSource>());

    protected override void OnEnabled()
    {
        _isDead = false;
        _idleIn = World.Random.Range(0, idlePause.Y);
    }

    protected override void OnFrame()
    {
        if (idle is null || _isDead || (_idleIn -= World.Time.Delta) > 0) return;
        _idleIn = World.Random.Range(idlePause.X, idlePause.Y);
        _manager.PlayAudio(idle);
    }

    /// <summary>Does not use the manager's limits: there are many steps, and a missing one is not noticed.</summary>
    public void Step()
    {
        var floor = stepsOnWood is not null && (IsOnWood || Position.Y > ground + HighUp) ? stepsOnWood : steps;
        if (floor is null || !_manager.ListenerHears()) return;
        var pitch = World.Random.Range(0.9f, 1.1f);
        var volume = isOneOfMany && _running is not null ? _running.VolumeInCrowd(floor) : 1;
        if (volume == 0) return;
        _source.Pitch = pitch;
        _source.PlayOneShot(floor.RandomClip, volume);
    }

    public void Strike() => _manager.PlayAudio(strike);

    /// <summary>Ignores repeated calls in a frame, because one hit may be reported more than once.</summary>
    public void Hurt()
    {
        if (hurt is null || _hurtInFrame == World.Time.Frame) return;
        _hurtInFrame = World.Time.Frame;
        if (!isOneOfMany || _running is null || _manager.ListenerHears() && _running.VolumeInCrowd(hurt) > 0) _manager.PlayAudio(hurt);
    }

    public void Die()
    {
        _isDead = true;
        _manager.PlayAudio(death);
    }
}
