namespace Fenholt.UI;

/// <summary>Reports dead pigs: their counter shakes, and a sign shows the side if it happened out of view.</summary>
public sealed class FallenPigsWatch : Component
{
    public required BigWaveAlertView left;
    public required BigWaveAlertView right;
    public float shownSeconds = 3, blinkSeconds = 0.4f;

    GameManager _game = null!;
    UserInterface? _counters;

    [Inject]
    void Construct(GameManager game) => _game = game;

    [Inject(Optional = true)]
    void Construct(UserInterface? counters) => _counters = counters;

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
        if (World.Drawing.Camera is not { } camera || camera.WorldToViewport(place).X is > 0 and < 1) return;
        (place.X < camera.Position.X ? left : right).ShowFor(shownSeconds, blinkSeconds);
    }
}
