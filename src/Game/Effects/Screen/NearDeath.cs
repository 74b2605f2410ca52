namespace Fenholt.Effects;

/// <summary>Shows low health in the colours of the world and by a heartbeat, because players do not read numbers in a fight.</summary>
public sealed class NearDeath : Component
{
    public required BaseEntity character;
    public required SoundProvider heartbeat;

    /// <summary>The fractions of health below which the colours fade and the heartbeat is heard.</summary>
    public float from = 0.5f, heardFrom = 0.4f;

    /// <summary>Seconds between two heartbeats, at first and shortly before death.</summary>
    public float slowest = 1.2f, fastest = 0.55f;

    /// <summary>Below this fraction of health, each hit makes the colours fade for a moment, by the second value.</summary>
    public float startledFrom = 0.75f, startle = 0.45f;

    /// <summary>How fast the colours change, in full changes per second.</summary>
    public float speed = 1.5f;

    PostProcessingController _look = null!;
    SoundsPlayer? _sounds;
    float _weight, _untilBeat, _share = 1;

    [Inject(Optional = true)]
    void Construct(SoundsPlayer? sounds) => _sounds = sounds;

    protected override void OnCreated() => _look = Require<PostProcessingController>();

    protected override void OnFrame()
    {
        var share = MathF.Max(character.Health, 0) / MathF.Max(character.MaxHealth, 1);
        var step = speed * World.Time.Delta;
        var lasting = Math.Clamp(1 - share / from, 0, 1);
        _weight += Math.Clamp(lasting - _weight, -step, step);
        if (share < _share && share < startledFrom) _weight = MathF.Max(_weight, MathF.Min(lasting + startle, 1));
        _share = share;
        _look.SetItensity(_weight);
        Beat(share);
    }

    void Beat(float share)
    {
        _untilBeat -= World.Time.Delta;
        if (_untilBeat > 0 || share <= 0 || share >= heardFrom) return;
        _untilBeat = fastest + (slowest - fastest) * share / heardFrom;
        _sounds?.PlayOneTime(heartbeat);
    }
}
