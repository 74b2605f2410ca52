/*
 * Steers the enemy in the physics step, in a way that depends on destinationType. Custom picks a
 * target anew in each step, while the other types stay with a stored destination, or stand still
 * for Nothing, until the spot meets an obstacle to approach. EnemyWalk reads the same destination
 * while this component is enabled. When the enemy's Movement is switched off, the component
 * disables itself, which also shuts the spot and stops the enemy.
 */
namespace Fenholt.Enemies;

/// <summary>Gives an enemy another destination than its walk state does. Waves and graves use it.</summary>
public sealed class EnemyAIBehaviourModifier : Component
{
    public enum DestinationType { Base, Nothing, Tutorial, Custom }

    /// <summary>
    /// Compared with a squared length, so it corresponds to a distance of 0.00001.
    /// </summary>
    const float NoDestination = 1e-10f;

    public DestinationType destinationType;

    /// <summary>Active only while this component guides the enemy.</summary>
    public LightWeightSpotRange Spot { get; set; } = null!;

    /// <summary>Ignored if zero.</summary>
    public Vector3 setDestination;

    /// <summary>Distance from the middle of the target at which the enemy stops.</summary>
    public float stopDistance = 2;

    readonly List<UnitObject> _units = [];
    readonly List<BaseEntity> _entities = [];
    Enemy _enemy = null!;
    Vector3 _destination;
    GameManager _gameManager = null!;
    /// <summary>
    /// The Enabled value at creation, which ResetToDefault brings back before the enemy returns to
    /// the pool.
    /// </summary>
    bool _leadsFromStart;

    /// <summary>True while it attacks the walls, because the hero has withdrawn behind them.</summary>
    bool _behind;

    /// <summary>
    /// For Nothing this is the enemy's own place, so a walk state that heads for it has nowhere to
    /// go.
    /// </summary>
    public Vector3 destination => destinationType == DestinationType.Nothing ? Position : _destination;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    protected override void OnCreated()
    {
        _enemy = Require<Enemy>();
        _leadsFromStart = Enabled;
        Spot.Object.SetActive(Enabled);
    }

    protected override void OnEnabled() => Spot.Object.SetActive(true);

    protected override void OnFirstRun()
    {
        if (setDestination.LengthSquared() >= NoDestination) _destination = setDestination;
        // Comes second, so for Base the town hall wins over setDestination.
        if (destinationType == DestinationType.Base) _destination = _gameManager.TownHallDefLine.Position;
    }

    protected override void OnFrame() => Enabled = _enemy.Movement.Enabled;

    protected override void OnDisabled()
    {
        Spot.Object.SetActive(false);
        _enemy.Movement.FullStop();
    }

    protected override void OnPhysicsStep()
    {
        var movement = _enemy.Movement;
        if (destinationType == DestinationType.Custom)
        {
            // Stored as well as used, so that readers of destination get the same target.
            _destination = ChooseTarget();
            movement.MoveTo(_destination, stopDistance, freezeRotation: false);
        }
        else if (!Spot.CollidedWithObstacle)
        {
            if (destinationType == DestinationType.Nothing) movement.FullStop();
            else movement.MoveTo(_destination, stopDistance, freezeRotation: false);
        }
        else if (Spot.GetCollidedObject() is { } obstacle)
        {
            movement.MoveTo(obstacle.Transform.Position, stopDistance, freezeRotation: false);
            // At stopDistance the enemy no longer turns by walking, so it is turned to face the
            // obstacle.
            if (movement.Direction == MovementDirection.Stand) movement.RotateTowards(obstacle.Transform.Position);
        }
    }

    public void ChangeDestination(Vector3 newDestination) => _destination = newDestination;
    public void ClearSpot() => Spot.Clear();
    public void DisableMod() => Enabled = false;

    public void SetCustomDestinationType()
    {
        destinationType = DestinationType.Custom;
        Spot.Object.SetActive(true);
    }

    public void ResetToDefault()
    {
        Enabled = _leadsFromStart;
        _behind = false;
    }

    /// <summary>
    /// The order of the cases decides: hero and structure both in sight, then a hero just lost from
    /// sight, then units, then whatever is left.
    /// </summary>
    Vector3 ChooseTarget()
    {
        var hero = _gameManager.Player.Position;
        var seesHero = Spot.Contains<Player>();
        var structure = NearestStructure();
        if (structure is not null && seesHero && Position.X < 0 == hero.X < 0)
        {
            // The flag latches: if the hero steps out again but stays in sight, the enemy keeps to
            // the structure.
            _behind |= IsBehindWalls(hero);
            return _behind ? structure.Position : hero;
        }
        if (structure is not null && !seesHero && _behind)
        {
            // Clearing the flag makes this a single step towards the hero; the next step falls
            // through to units or the structure.
            _behind = false;
            return hero;
        }
        if (Spot.CollectAll(_units))
        {
            var unit = Nearest(_units)!.Position;
            // The hero counts here even when out of sight. A unit at 3 beats a hero at 5, but at
            // equal distance the hero is chosen.
            return Vector3.Distance(Position, unit) < Vector3.Distance(Position, hero) ? unit : hero;
        }
        return structure?.Position ?? (seesHero ? hero : _gameManager.TownHallDefLine.Position);
    }

    /// <summary>
    /// With the last left base at -10, a hero at -6 is behind the walls and one at -12 is outside.
    /// The right side mirrors this.
    /// </summary>
    bool IsBehindWalls(Vector3 hero) =>
        hero.X < 0 ? hero.X > _gameManager.LastLeftBase.Position.X : hero.X < _gameManager.LastRightBase.Position.X;

    BaseEntity? NearestStructure()
    {
        Spot.CollectAll(_entities);
        // Runs backwards, so that RemoveAt does not shift entries still to be checked.
        for (var i = _entities.Count - 1; i >= 0; i--)
            if (_entities[i].Object.Layer != CollisionLayers.Structure || _entities[i].Health <= 0)
                _entities.RemoveAt(i);
        return Nearest(_entities);
    }

    /// <summary>
    /// Null for an empty list; on a tie the earlier entry stays. Squared distances give the same
    /// order without a root.
    /// </summary>
    T? Nearest<T>(List<T> entities) where T : BaseEntity
    {
        T? nearest = null;
        foreach (var entity in entities)
            if (nearest is null || Vector3.DistanceSquared(Position, entity.Position) < Vector3.DistanceSquared(Position, nearest.Position))
                nearest = entity;
        return nearest;
    }
}
