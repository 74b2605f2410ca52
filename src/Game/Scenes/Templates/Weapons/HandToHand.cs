/*
 * Creates the melee weapon, the detection ranges and the states of one unit, and connects them to
 * each other. The constructor does the wiring, with the idle state as the hub that knows the other
 * states. Mind then adds the states of the trade and builds the state machine, while Parts wraps
 * the weapon and ranges in scene objects. Both hand out the instances that the states already
 * refer to, so an object of this class serves a single unit.
 */
namespace Fenholt.Scenes;

/// <summary>Weapon, ranges and states of units that fight at close range.</summary>
sealed class HandToHand
{
    readonly LightWeightSpotRange _reach = new() { layers = [CollisionLayers.Enemy] };
    /// <summary>
    /// Kept for Mind, which reads the unit from its recruit field as well.
    /// </summary>
    readonly MeleeIdleState _idle;

    /// <summary>The distance, to each side, at which he attacks. Must not exceed the range of the weapon in the balance table.</summary>
    public float Reach { get; init; } = 1.5f;

    /// <param name="flee">Null: the standard state. This also applies to the parameters after it.</param>
    public HandToHand(
        UnitObject unit, MeleeAnimationController anim, DamageType damage, MeleeIdleState idle, IdleAnimationState pastime,
        MeleeFleeState? flee = null, MeleeAttackState? strike = null, MeleeSeekState? seek = null, MeleeAttackInGroupState? brawl = null)
    {
        flee ??= new() { stateID = "flee" };
        strike ??= new() { stateID = "attack" };
        seek ??= new() { stateID = "seek" };
        brawl ??= new() { stateID = "attack-in-group" };
        _idle = idle;
        // Unit and animation controller must hold the same weapon, so one instance is assigned to
        // both. Its box starts disabled.
        unit.AttackType = anim.weapon = Weapon = new()
        {
            attackBox = new BoxCollider { Size = new(1.5f, 2, 1), Enabled = false }, targetLayers = [CollisionLayers.Enemy], DmgType = damage,
        };
        Moments.onAttackStart.Bind(Weapon.AttackWithBoxCast);
        var change = new ClassChangeState { stateID = "class-change", idleState = idle, recruit = unit, closeSpot = Near };
        var sacrifice = new SacrificeState { stateID = "sacrifice", idleState = idle, recruit = unit, closeSpot = Near };
        (idle.recruit, idle.spot, idle.greatSpot) = (unit, Near, Sight);
        (idle.fleeState, idle.attackState, idle.seekState, idle.attackInGroupState) = (flee, strike, seek, brawl);
        (idle.classChangeState, idle.templeState, idle.idleAnimState) = (change, sacrifice, pastime);
        (pastime.idleState, pastime.animationController) = (idle, anim);
        (strike.fleeState, seek.fleeState, seek.attackState) = (flee, flee, strike);
        (flee.idleState, flee.recruit) = (idle, unit);
        // These three share the same five links. The flee state gets only idle state and unit, and
        // is therefore wired separately above.
        foreach (var state in (MeleeState[])[strike, seek, brawl])
            (state.idleState, state.recruit, state.animController, state.attackSpotRange, state.sightSpotRange) = (idle, unit, anim, _reach, Sight);
        States = [idle, flee, strike, seek, brawl, change, sacrifice, pastime];
    }

    public MeleeAttack Weapon { get; }

    /// <summary>Events of the attack animations.</summary>
    public MeleeAnimationEvents Moments { get; } = new();
    public State[] States { get; }
    public SpotRange Near { get; } = new();
    public SpotRange Sight { get; } = new();

    /// <summary>A state machine with these states and those for the trade's work.</summary>
    public StateManager Mind(params State[] work)
    {
        // Fills in the links that a work state cannot have before this object exists. States that
        // are neither WorkState nor LastWayState are passed on as they are.
        foreach (var state in work.OfType<WorkState>()) (state.idleState, state.recruit) = (_idle, _idle.recruit);
        foreach (var state in work.OfType<LastWayState>()) (state.idleState, state.recruit, state.closeSpot) = (_idle, _idle.recruit, Near);
        return Pieces.Mind([.. States, .. work]);
    }

    /// <summary>
    /// Reach counts to one side, so the box is twice as wide: 1.5 gives 3, 1.9 gives 3.8. It is
    /// read here because an initializer sets it only after the constructor has run.
    /// </summary>
    public SceneObject[] Parts() =>
    [
        new SceneObject("Weapon") { Layer = CollisionLayers.AllyHit, Components = { Weapon.attackBox!, Weapon, Moments } },
        Pieces.Range("Close", Near, width: 8, height: 4, layer: CollisionLayers.UnitSense),
        Pieces.Range("Sight", Sight, width: 16, height: 6, layer: CollisionLayers.UnitSense),
        Pieces.Range("Reach", _reach, width: 2 * Reach, height: 4, layer: CollisionLayers.UnitSense),
    ];
}
