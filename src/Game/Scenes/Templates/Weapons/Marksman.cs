namespace Fenholt.Scenes;

/// <summary>Weapon, ranges and states of units that shoot from the squad, from behind walls and from posts.</summary>
sealed class Marksman
{
    readonly LightWeightSpotRange _enemies = new() { layers = [CollisionLayers.Enemy] };
    readonly LightWeightSpotRange _near = new();
    readonly SceneObject _hand = new("Hand") { Position = new(0.6f, 1.4f, 0) };
    readonly InFrontCheck _turn;
    readonly RangedAttackGroundLevel _ground;

    // The width is the range to one side, as in the balance table. The scale of the object doubles it to cover both sides.
    readonly BoxCollider _sight = new() { IsTrigger = true, Size = new(14, 12, 1) };

    /// <param name="shoot">Null selects the standard state, also for the parameters after it.</param>
    public Marksman(
        UnitObject unit, RecruitRangedAnimationController anim, ArrowContainer arrows, float force, RecruitRangedIdleState idle,
        IdleAnimationState pastime, RecruitRangedShootState? shoot = null, RecruitRangedFleeState? flee = null, RecruitRangedStrandState? stroll = null)
    {
        unit.AttackType = Weapon = new()
        {
            attackBox = _sight, arrowContainer = arrows, initialPoint = _hand.Transform, shootForce = force, scatterValue = 0.6f,
            angleType = AngleType.Low, targetOffset = new(0, 1.6f), autoAssignGroundValue = false,
        };
        _ground = new() { unit = unit, rangedAttack = Weapon };
        Moments.onShoot.Bind(Weapon.TryShoot);
        _turn = new() { recruit = unit };
        flee ??= new() { stateID = "flee" };
        stroll ??= new() { stateID = "stroll" };
        shoot ??= new() { stateID = "shoot" };
        (flee.idleState, flee.recruit, flee.animController, flee._localSpot) = (idle, unit, anim, _near);
        (stroll.idleState, stroll.recruit, stroll.maxWalkDistance) = (idle, unit, 4);
        (shoot.idleState, shoot.recruit, shoot.animController, shoot.spot) = (idle, unit, anim, _enemies);
        (shoot.rangedAttack, shoot.frontCheck) = (Weapon, _turn);
        var change = new ClassChangeState { stateID = "class-change", idleState = idle, recruit = unit, closeSpot = _near };
        var sacrifice = new SacrificeState { stateID = "sacrifice", idleState = idle, recruit = unit, closeSpot = _near };
        (pastime.idleState, pastime.animationController) = (idle, anim);
        (idle.recruit, idle.spot, idle.closeSpot, idle.ranged, idle.animationController) = (unit, _enemies, _near, Weapon, anim);
        (idle.shootState, idle.fleeState, idle.strandState) = (shoot, flee, stroll);
        (idle.idleAnimState, idle.classChangeState, idle.templeState) = (pastime, change, sacrifice);
        Mind = idle.stateManager = Pieces.Mind(idle, flee, stroll, shoot, pastime, change, sacrifice);
    }

    public RangedAttack Weapon { get; }

    /// <summary>Events of the shooting animation.</summary>
    public AnimationEvents Moments { get; } = new();
    public StateManager Mind { get; }

    /// <param name="sounds">Its attack sound is played with each shot.</param>
    public SceneObject[] Parts(CharacterSounds sounds)
    {
        Moments.onShoot.Bind(sounds.Strike);
        return
        [
            new SceneObject("Weapon") { Components = { Weapon, Moments, _turn, _ground }, Children = { _hand, Pieces.Voice(sounds) } },
            new SceneObject("Sight") { Position = new(0, 2, 0), Scale = new(2, 1, 1), Layer = CollisionLayers.UnitSense, Components = { _sight, _enemies } },
            Pieces.Range("Close", _near, width: 3, height: 4, layer: CollisionLayers.UnitSense),
        ];
    }
}
