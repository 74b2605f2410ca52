namespace Fenholt.UI;

/// <summary>
/// Warns of attacks on the town hall: bells ring at the first hit, a sign shows the remaining health,
/// and the camera moves there when the hall is destroyed.
/// </summary>
public sealed class TownHallWatch : Component
{
    public required BarricadeUIView sign;
    public required AlertsQueueHolder alerts;
    public ConversationLine[] alarm = [];
    public required SoundProvider bell;

    /// <summary>Inactive until the town hall is destroyed.</summary>
    public required VirtualCamera eye;
    public Color danger = Color.Red;
    public int strokes = 4;
    public float betweenStrokes = 0.6f;

    /// <summary>Seconds without a hit after which the next one rings the bells again.</summary>
    public float calmAfter = 20;

    GameManager _game = null!;
    SoundsPlayer? _sounds;
    Building.Integrity? _hall;
    double _lastBlow = double.NegativeInfinity;

    [Inject]
    void Construct(GameManager game) => _game = game;

    [Inject(Optional = true)]
    void Construct(SoundsPlayer? sounds) => _sounds = sounds;

    protected override void OnFirstRun()
    {
        sign.Init();
        sign.Object.SetActive(false);
        if (_game.MainTownHall?.attachedToBuilding is not { } building) return;
        _hall = building.integrity;
        _hall.onHealthChange += Changed;
        _hall.onHealthEnd += LookThere;
        eye.Position = new(building.Position.X, eye.Position.Y, eye.Position.Z);
        Show(_hall.hpPercent);
    }

    protected override void OnDestroyed()
    {
        if (_hall is null) return;
        _hall.onHealthChange -= Changed;
        _hall.onHealthEnd -= LookThere;
    }

    void Changed(float share, float change)
    {
        Show(share);
        if (change >= 0) return;
        sign.ShakeImage(0.4f, 8, 12);
        var isNews = World.Time.Now - _lastBlow > calmAfter;
        _lastBlow = World.Time.Now;
        if (!isNews) return;
        alerts.QueueAlert(alarm);
        StartRoutine(Ring());
    }

    void Show(float share)
    {
        sign.Object.SetActive(share < 1);
        sign.SetBarricadesCount((int)MathF.Ceiling(share * 100));
        sign.LerpColor(1 - share, danger);
    }

    void LookThere() => eye.Object.SetActive(true);

    IEnumerator<Wait> Ring()
    {
        for (var i = 0; i < strokes; i++)
        {
            _sounds?.PlayOneTime(bell);
            yield return Wait.Seconds(betweenStrokes);
        }
    }
}
