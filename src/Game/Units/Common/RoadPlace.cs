namespace Fenholt.Units;

/// <summary>
/// Gives a figure its own place on the road, so that a crowd can be told apart: each walks in a lane, and one that
/// stops beside others of its kind stands a step behind them. An enemy that the hero walks into makes room
/// for his blows. The character itself stays where it fights.
/// </summary>
public sealed class RoadPlace : Component
{
    const float RoadWidth = 0.45f;
    const float Depth = 1;

    /// <summary>For enemies at the far side of the road, so that the front row of a crowd stands out.</summary>
    const float MostHaze = 0.45f;
    const int LongestQueue = 6;
    const float CrowdWidth = 3;
    const float Pace = 4;

    const float ArmsLength = 2.1f;
    const float AtWall = 0.5f;

    /// <summary>Figures above this height stand on a building.</summary>
    const float HighUp = 1;

    static readonly Collider[] s_neighbours = new Collider[64];

    public required Movement movement;
    public SceneObject shadow = null!;

    /// <summary>Steps behind others of its kind, unless it has a fixed place.</summary>
    public bool queues = true;

    /// <summary>Set for units that have a place in the row behind a wall. They queue only when they step out to fight.</summary>
    public UnitObject? defender;
    public float stepBack = 0.75f;

    Player? _hero;
    int _rank;
    float _nearness;
    bool _stands;
    bool _isAbove;

    /// <summary>The room ends behind the figure, so that it can only step forwards to make room for others.</summary>
    bool IsAtWall => MathF.Min(movement.Position.X - movement.minX, movement.maxX - movement.Position.X) < AtWall;

    bool Queues => queues || IsAtWall || defender is { Occupied: false, Stacking: { } line } && !line.Contains(defender);

    [Inject(Optional = true)]
    void Construct(Player? hero) => _hero = hero;

    protected override void OnEnabled()
    {
        _nearness = World.Random.Value;
        (_rank, _stands) = (0, false);
        StandOnRoad();
    }

    protected override void OnFrame()
    {
        var isAbove = movement.Position.Y > movement.YOffset + HighUp;
        if (isAbove != _isAbove) ChangeHeight(isAbove);
        if (isAbove) return;
        var stands = movement.CurrentSpeed == 0 && Queues;
        if (stands != _stands) _rank = stands ? FirstFreeRank() : 0;
        _stands = stands;
        var place = Transform.LocalPosition;
        var way = (IsAtWall ? _rank : -_rank) * stepBack + RoomForHero() - place.X;
        if (way == 0) return;
        var step = Pace * World.Time.Delta;
        Transform.LocalPosition = place with { X = place.X + Math.Clamp(way, -step, step) };
    }

    /// <summary>For a figure that lies on the ground and covers its shadow.</summary>
    public void HideShadow() => shadow.SetActive(false);

    float RoomForHero()
    {
        if (movement.Object.Layer != CollisionLayers.Enemy || !_hero.Alive() || _hero.movement.CurrentSpeed > 0) return 0;
        var way = movement.Position.X - _hero.Position.X;
        var room = ArmsLength - MathF.Abs(way);
        return room <= 0 ? 0 : room * (way < 0 ? -1 : 1) * movement.Transform.LocalScale.X;
    }

    void ChangeHeight(bool isAbove)
    {
        _isAbove = isAbove;
        if (!isAbove)
        {
            StandOnRoad();
            return;
        }
        Transform.LocalPosition = Vector3.Zero;
        HideShadow();
    }

    void StandOnRoad()
    {
        Transform.LocalPosition = new Vector3(0, -RoadWidth * _nearness, -Depth * _nearness);
        shadow.SetActive(true);
        if (movement.Object.Layer != CollisionLayers.Enemy) return;
        Require<Rig>().NightHaze = MostHaze * (1 - _nearness);
    }

    int FirstFreeRank()
    {
        var taken = 0;
        var count = World.Physics.OverlapBox(movement.Position, new Vector3(CrowdWidth, 1, 1), [movement.Object.Layer], s_neighbours);
        for (var i = 0; i < count; i++)
            if (s_neighbours[i].Object.GetBelow<RoadPlace>() is { _stands: true } other && other != this)
                taken |= 1 << other._rank;
        Array.Clear(s_neighbours, 0, count);
        var rank = BitOperations.TrailingZeroCount(~taken);
        return rank < LongestQueue ? rank : World.Random.Range(0, LongestQueue);
    }
}
