namespace Fenholt.UI;

/// <summary>Reports dead pigs: their counter shakes, and if one has died out of view, a cry is heard and a sign shows the side.</summary>
public sealed class FallenPigsWatch : Component
{
    const double BetweenCries = 1;

    public required BigWaveAlertView left;
    public required BigWaveAlertView right;
    public required SoundProvider cry;
    public float shownSeconds = 3, blinkSeconds = 0.4f;

    GameManager _game = null!;
    UserInterface? _counters;
    SoundsPlayer? _sounds;
    double _lastCry = -BetweenCries;

    [Inject]
    void Construct(GameManager game) => _game = game;

    [Inject(Optional = true)]
    void Construct(UserInterface? counters, SoundsPlayer? sounds) => (_counters, _sounds) = (counters, sounds);

    protected override void OnCreated()
    {
        left.Init();
        right.Init();
    }

    protected override void OnEnabled() => _game.Pigs.onFell += Tell;
    protected override void OnDisabled() => _game.Pigs.onFell -= Tell;

    void Tell(Vector3 place)
    {
        _counters?.Pigs.Mourn();
        // A pig in view cries itself.
        if (World.Drawing.Camera is not { } camera || camera.WorldToViewport(place) is { X: > 0 and < 1, Y: > 0 and < 1 }) return;
        if (World.Time.Real - _lastCry >= BetweenCries)
        {
            _lastCry = World.Time.Real;
            _sounds?.PlayOneTime(cry);
        }
        (place.X < camera.Position.X ? left : right).ShowFor(shownSeconds, blinkSeconds);
    }
}
