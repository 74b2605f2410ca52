using Fenholt.Characters.Enemies.Melee.States;
using Fenholt.Enemies;
using Fenholt.Level;
using Fenholt.Units;
using static Fenholt.Level.CollisionLayers;

namespace Fenholt.Scenes;

/// <summary>The mountain with the axe.</summary>
public static class JuggernautTemplate
{
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk", "Run", "Axe=1"],
        Triggers = ["Attack", "TakeDamage", "Die", "Die_V2"],
        Floats = ["Speed=1"],
        States =
        {
            AnimatorState.Any.To("Die", "Die"),
            new AnimatorState("Idle", JuggernautClips.Idle).To("Walk", "Walk").To("Chop", "Attack"),
            new AnimatorState("Walk", JuggernautClips.Walk) { PaceBy = "Speed", Drops = ["Attack"] }.To("Idle", "!Walk"),
            new AnimatorState("Chop", JuggernautClips.Chop).To("Walk", "Walk", after: 0.8f).Then("Ready"),
            new AnimatorState("Ready", JuggernautClips.Idle).To("Walk", "Walk").To("Sweep", "Attack"),
            new AnimatorState("Sweep", JuggernautClips.Sweep).To("Walk", "Walk", after: 0.8f).Then("Idle"),
            new AnimatorState("Die", JuggernautClips.Die) { IsFinal = true },
        },
        Layers =
        [
            new AnimatorLayer("Hurt", adds: true)
            {
                new AnimatorState("Unhurt").To("Hurt", "TakeDamage", fade: 0),
                new AnimatorState("Hurt", JuggernautClips.Hurt).Then("Unhurt", fade: 0),
            },
        ],
    };

    public static SceneObject Build()
    {
        LayerMask prey = [CollisionLayers.Player, Unit, Structure];
        var movement = new Movement { acceleration = 10, deceleration = 30, yOffset = -4 };
        var body = new BoxCollider { Center = new(0, 2.5f, 0), Size = new(2.4f, 5, 1) };
        var reach = new BoxCollider { Size = new(2.5f, 3, 1), Enabled = false };
        var attack = new MeleeAttack { attackBox = reach, targetLayers = prey };
        var spot = new LightWeightSpotRange { layers = prey };
        var bigSpot = new LightWeightSpotRange { layers = prey };

        var anim = new JuggernautAnimationController();
        var fade = new DisappearAnimation();
        var animator = new Animator { Controller = s_moves, Events = { { "hit", attack.AttackWithBoxCast }, { "dead", fade.Die } } };
        var rig = new Rig { Figure = "figures/juggernaut" };
        (fade.animator, fade.mainSprites) = (animator, [rig]);
        movement.onMoveLeft.Bind(() => anim.Walk(true));
        movement.onMoveRight.Bind(() => anim.Walk(true));
        movement.onStop.Bind(() => anim.Walk(false));

        var (idle, walk, strike, rest) = (
            new JuggIdleState { stateID = "idle" }, new JuggWalkState { stateID = "walk" },
            new JuggAttackState { stateID = "attack" }, new EnemyMeleeRest { stateID = "rest" });
        (idle.walkState, idle.attackState, idle.spot) = (walk, strike, spot);
        (walk.attackState, walk.movement, walk.spot, walk.bigSpot) = (strike, movement, spot, bigSpot);
        (strike.idleState, strike.restState, strike.spot, strike.anim, strike.meleeAttack) = (idle, rest, spot, anim, attack);
        (rest.attackState, rest.idleState, rest.spot) = (strike, idle, spot);
        var mind = new StateManager { currentState = idle, allPossibleStates = [idle, walk, strike, rest], skipFrames = { skipFramesCount = -1 } };

        var fire = Pieces.Flames(1.8f);
        var life = new LifeSwitch { machine = mind, movement = movement, collider = body };
        var juggernaut = new Juggernaut
        {
            enemyType = PooledObject.EnemyType.Juggernaut,
            movement = movement,
            attackType = attack,
            FireParticles = fire,
            poolReturnDelay = 2.8f,
            shootingPriority = new TargetShootingPriority(3),
            juggernautAnimator = anim,
            onReceiveDamage = { anim.TakeDamage },
            onDie = { life.SwitchOff, anim.Die },
            onReturnToPool = { life.SwitchOn },
        };

        return new SceneObject("Juggernaut")
        {
            Layer = CollisionLayers.Enemy,
            Components = { movement, juggernaut, body, reach, attack, life, new SyncAnimationSpeed { targetAnimator = animator } },
            Children =
            {
                Pieces.Figure(rig, animator, movement, shadowWidth: 3.2f, anim, fade),
                new SceneObject("Mind") { Components = { mind, idle, walk, strike, rest } },
                Pieces.Range("Spot", spot, width: 4, height: 4, layer: EnemySense),
                Pieces.Range("BigSpot", bigSpot, width: 16, height: 4, layer: EnemySense),
                new SceneObject("Fire") { Position = new(0, 2, 0), Components = { fire } },
            },
        };
    }
}
