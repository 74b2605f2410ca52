/*
 * Builds a large melee enemy from three connected parts: a state machine that decides, an animator
 * that shows the decision, and a Juggernaut component that handles damage, death and the return to
 * the pool. The private Build creates the parts first, links them through shared instances and
 * then spreads them over the child objects. Animation events lead back into the game: they time
 * the blow, the step sounds and the fading of the body.
 */
namespace Fenholt.Scenes;

/// <summary>The mountain with the axe.</summary>
public static class JuggernautTemplate
{
    /// <summary>
    /// One controller serves all juggernauts. Standing attacks alternate: Attack leads from Idle to
    /// Chop, which ends in Ready, and the next Attack leads from there to Sweep, which ends in
    /// Idle. Ready shows the same clip as Idle and exists to remember whose turn it is. Walking in
    /// between leads back through Idle, so the next attack is a Chop again.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk", "Run", "Axe=1"],
        Triggers = ["Attack", "TakeDamage", "Die", "Die_V2", "StartEmission", "Blink"],
        Floats = ["Speed=1"],
        States =
        {
            AnimatorState.Any.To("Die", "Die"),
            new AnimatorState("Idle", JuggernautClips.Idle).To("Climb", "StartEmission", fade: 0).To("Walk", "Walk").To("Chop", "Attack"),
            new AnimatorState("Climb", JuggernautClips.ClimbOut).With(static () => new EmptyHands()).To("Walk", "Walk", fade: 0.3f).To("Chop", "Attack"),
            new AnimatorState("Walk", JuggernautClips.Walk) { PaceBy = "Speed", Drops = ["Attack"] }.To("Idle", "!Walk"),
            new AnimatorState("Chop", JuggernautClips.Chop).To("Walk", "Walk", after: 0.8f).Then("Ready"),
            new AnimatorState("Ready", JuggernautClips.Idle).To("Walk", "Walk").To("Sweep", "Attack"),
            new AnimatorState("Sweep", JuggernautClips.Sweep).To("Walk", "Walk", after: 0.8f).Then("Idle"),
            new AnimatorState("Die", JuggernautClips.Die) { IsFinal = true },
        },
        Layers =
        [
            new AnimatorLayer("Axe")
            {
                // The names Axe, Shown and Hidden must match the Looks of the rig in Build, where
                // Hidden selects "-tool".
                new AnimatorState("Shown").With(static () => new ChangeLook("Axe", "Shown")).To("Hidden", "!Axe"),
                new AnimatorState("Hidden").With(static () => new ChangeLook("Axe", "Hidden")).To("Shown", "Axe"),
            },
            Pieces.Eyes(), Pieces.Wince(JuggernautClips.Hurt, "TakeDamage"),
        ],
    };

    public static SceneObject Build() => Build(waits: false);

    /// <summary>Stays in its room until somebody comes near.</summary>
    public static SceneObject OfRoom() => Pieces.OfRoom(Build(waits: true));

    /// <summary>
    /// The flag decides just the type of the walk state. The BigSpot range is created in both
    /// cases, but only JuggWalkState receives it.
    /// </summary>
    static SceneObject Build(bool waits)
    {
        var movement = new Movement { acceleration = 10, deceleration = 30, yOffset = -4 };
        var body = new BoxCollider { Center = new(0, 2.5f, 0), Size = new(2.4f, 5, 1) };
        var reach = new BoxCollider { Size = new(2.5f, 3, 1), Enabled = false };
        // Covers 0 to 3.2 in front of the origin (centre 1.6, width 3.2). It starts disabled: the
        // "hit" event enables it before the box cast of the attack runs, and "ended" disables it.
        // The other box, reach, is the one given to MeleeAttack.
        var swing = new BoxCollider { IsTrigger = true, Center = new(1.6f, 1.5f, 0), Size = new(3.2f, 3, 1), Enabled = false };
        var attack = new MeleeAttack { attackBox = reach, targetLayers = Pieces.Prey };
        var (spot, bigSpot) = (new LightWeightSpotRange(), new LightWeightSpotRange());

        var anim = new JuggernautAnimationController();
        var fade = new DisappearAnimation();
        var sounds = new CharacterSounds
        {
            steps = Sounds.StepOnSand, strike = Sounds.BlowOnIron, hurt = Sounds.BlowOnFlesh, death = Sounds.ZombieDeath, idle = Sounds.Juggernaut,
        };
        var animator = new Animator
        {
            Controller = s_moves,
            Events =
            {
                { "hit", () => swing.Enabled = true }, { "hit", attack.AttackWithBoxCast }, { "hit", sounds.Strike },
                { "ended", () => swing.Enabled = false }, { "ended", () => attack.OnBoxDisabled?.Invoke() },
                { "step", sounds.Step }, { "dead", fade.Die },
            },
        };
        var rig = new Rig { Figure = "figures/juggernaut", Looks = new() { { "Axe", "Shown", "" }, { "Axe", "Hidden", "-tool" } } };
        (fade.animator, fade.mainSprites) = (animator, [rig]);
        Pieces.OnSteps(movement, anim.Walk);

        // The states refer to each other in a circle, so rest is created without its targets and
        // gets them once strike and idle exist. Mind starts in its first argument, so idle has to
        // stay in front.
        var rest = new EnemyMeleeRest { stateID = "rest", spot = spot };
        var strike = new JuggAttackState { stateID = "attack", restState = rest, spot = spot, anim = anim, meleeAttack = attack };
        EnemyMeleeWalk walk = waits
            ? new JuggWalkDungeonState { stateID = "walk", attackState = strike, movement = movement, spot = spot }
            : new JuggWalkState { stateID = "walk", attackState = strike, movement = movement, spot = spot, bigSpot = bigSpot };
        var idle = new JuggIdleState { stateID = "idle", walkState = walk, attackState = strike, spot = spot };
        (rest.attackState, rest.idleState) = (strike, idle);
        var mind = Pieces.Mind(idle, walk, strike, rest);

        var fire = Pieces.Flames(width: 1.8f);
        // Juggernauts are reused through a pool. Whatever SwitchOff stops at death must therefore
        // be restored by SwitchOn on the return, or the next one would come back lifeless.
        var life = new LifeSwitch { machine = mind, movement = movement, collider = body };
        var juggernaut = new Juggernaut
        {
            configID = "juggernaut",
            enemyType = PooledObject.EnemyType.Juggernaut,
            movement = movement,
            attackType = attack,
            poolReturnDelay = 2.8f,
            shootingPriority = new TargetShootingPriority(3),
            FireParticles = fire,
            juggernautAnimator = anim,
            onReceiveDamage = { anim.TakeDamage, sounds.Hurt },
            onDie = { life.SwitchOff, anim.Die, sounds.Die },
            onReturnToPool = { life.SwitchOn },
        };

        // EnemyRange sets the layers, so none are given here. Ranges are centred on the enemy: a
        // width of 30 notices prey up to 15 away on either side, Spot up to 2 and BigSpot up to 8.
        var sight = Pieces.EnemyRange("Sight", new LightWeightSpotRange(), width: 30, height: 4);
        return new SceneObject("Juggernaut")
        {
            Layer = CollisionLayers.Enemy,
            Components = { movement, juggernaut, body, life, new SyncAnimationSpeed { targetAnimator = animator }, Pieces.Guide(sight) },
            Children =
            {
                Pieces.Figure(rig, animator, movement, shadowWidth: 3.2f, anim, fade, new BlinkAnimaton { blinkInterval = 4 }),
                Pieces.Voice(sounds),
                new SceneObject("Axe") { Layer = CollisionLayers.EnemyHit, Components = { reach, swing, attack, new KnockBack { knockForce = 9 } } },
                new SceneObject("Mind") { Components = { mind, mind.allPossibleStates } },
                Pieces.EnemyRange("Spot", spot, width: 4, height: 4),
                Pieces.EnemyRange("BigSpot", bigSpot, width: 16, height: 4),
                sight,
                new SceneObject("Fire") { Position = new(0, 2, 0), Components = { fire } },
            },
        };
    }
}
