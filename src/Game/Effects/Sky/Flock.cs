namespace Fenholt.Effects;

/// <summary>Birds that cross the sky now and then by day.</summary>
public sealed class Flock : Component
{
    public float speed = 1.7f;

    /// <summary>The positions at which it comes into view and disappears.</summary>
    public float from = -22, to = 22;
    public Vector2 heights = new(9, 13.5f);

    /// <summary>The shortest and the longest pause in seconds.</summary>
    public Vector2 pause = new(6, 35);

    DayNightCycle _cycle = null!;
    float _pause;

    [Inject]
    void Construct(DayNightCycle cycle) => _cycle = cycle;

    protected override void OnEnabled() => Rest();

    protected override void OnFrame()
    {
        if (_pause > 0)
        {
            _pause -= World.Time.Delta;
            return;
        }
        var place = Transform.LocalPosition;
        if (place.X <= from && !_cycle.SunTime()) return;
        Transform.LocalPosition = place with { X = place.X + speed * World.Time.Delta };
        if (place.X > to) Rest();
    }

    void Rest()
    {
        _pause = World.Random.Range(pause.X, pause.Y);
        Transform.LocalPosition = new(from, World.Random.Range(heights.X, heights.Y), 0);
    }
}
