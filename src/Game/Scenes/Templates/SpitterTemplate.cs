using Fenholt.Characters.Enemies.Ranged.ZombieSpiders;
using Fenholt.Enemies;
using Fenholt.Level;
using Fenholt.Units;
using static Fenholt.Level.CollisionLayers;

namespace Fenholt.Scenes;

/// <summary>The spider that spits from afar.</summary>
public static class SpitterTemplate
{
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk", "Run", "TakeDamage"],
        Triggers = ["Shoot", "Flinch", "Die"],
        Floats = ["Speed=1"],
        States =
        {
            AnimatorState.Any.To("Die", "Die"),
            new AnimatorState("Idle", SpiderClips.Idle).To("Walk", "Walk").To("Spit", "Shoot"),
            new AnimatorState("Walk", SpiderClips.Crawl) { PaceBy = "Speed" }.To("Idle", "!Walk"),
            new AnimatorState("Spit", SpiderClips.Spit).To("Walk", "Walk", after: 0.75f).Then("Idle"),
            new AnimatorState("Die", SpiderClips.Die) { IsFinal = true },
        },
        Layers =
        [
            new AnimatorLayer("Hurt", adds: true)
            {
                new AnimatorState("Unhurt").To("Hurt", "Flinch", fade: 0),
                new AnimatorState("Hurt", SpiderClips.Hurt).Then("Unhurt", fade: 0),
            },
        ],
    };

    public static SceneObject Build()
    {
        LayerMask prey = [CollisionLayers.Player, Unit, Structure];
        var movement = new Movement { acceleration = 30, deceleration = 60, yOffset = -4 };
        var body = new BoxCollider { Center = new(0, 1.2f, 0), Size = new(2.6f, 2.2f, 1) };
        var mouth = new SceneObject("Mouth") { Position = new(1.3f, 1.8f, 0) };
        var attack = new RangedAttack
        {
            projectile = Templates.Spit,
            initialPoint = mouth.Transform,
            shootForce = 14,
            scatterValue = 0.4f,
            angleType = AngleType.Low,
            targetOffset = new(0, 1.3f),
            autoAssignGroundValue = false,
        };
        attack.OnStartShoot += () => attack.SetGroundValue(movement.YOffset);
        var spot = new LightWeightSpotRange { layers = prey };

        var anim = new ZombieSpiderAnimationControllerNew();
        var fade = new DisappearAnimation();
        var animator = new Animator { Controller = s_moves, Events = { { "release", attack.TryShoot }, { "dead", fade.Die } } };
        var rig = new Rig { Figure = "figures/zombie-spider" };
        (fade.animator, fade.mainSprites) = (animator, [rig]);
        movement.onMoveLeft.Bind(() => anim.Walk(true));
        movement.onMoveRight.Bind(() => anim.Walk(true));
        movement.onStop.Bind(() => anim.Walk(false));

        var (idle, walk, shoot, rest) = (
            new ZombieSpiderIdleState { stateID = "idle" }, new ZombieSpiderWalkState { stateID = "walk" },
            new ZombieSpiderShootState { stateID = "shoot" }, new ZombieSpiderRestState { stateID = "rest" });
        (idle.shootState, idle.walkState, idle.spot, idle.movement, idle.rangedAttack) = (shoot, walk, spot, movement, attack);
        (walk.idleState, walk.movement) = (idle, movement);
        (shoot.idleState, shoot.restState, shoot.rangedAttack, shoot.anim) = (idle, rest, attack, anim);
        rest.idleState = idle;
        var mind = new StateManager { currentState = idle, allPossibleStates = [idle, walk, shoot, rest], skipFrames = { skipFramesCount = -1 } };

        var fire = Pieces.Flames(1.8f);
        var burst = Pieces.Burst("effects/pieces-spider/piece-2", 5, 7);
        var life = new LifeSwitch { machine = mind, movement = movement, collider = body };
        var spider = new ZombieSpiderSpitter
        {
            enemyType = PooledObject.EnemyType.Spider_Spitter,
            movement = movement,
            attackType = attack,
            FireParticles = fire,
            poolReturnDelay = 1.7f,
            shootingPriority = new TargetShootingPriority(2),
            spiderAnimator = anim,
            onReceiveDamage = { () => animator.SetTrigger("Flinch") },
            onDie = { life.SwitchOff, anim.Die, () => burst.Play() },
            onReturnToPool = { life.SwitchOn },
        };
        rest.spider = spider;

        return new SceneObject("ZombieSpider")
        {
            Layer = CollisionLayers.Enemy,
            Components = { movement, spider, body, attack, life, new SyncAnimationSpeed { targetAnimator = animator } },
            Children =
            {
                Pieces.Figure(rig, animator, movement, shadowWidth: 3, anim, fade),
                new SceneObject("Mind") { Components = { mind, idle, walk, shoot, rest } },
                Pieces.Range("Spot", spot, width: 18, height: 3, layer: EnemySense),
                mouth,
                new SceneObject("Fire") { Position = new(0, 1, 0), Components = { fire } },
                new SceneObject("Burst") { Position = new(0, 1.3f, 0), Components = { burst } },
            },
        };
    }
}
