using Fenholt.Characters.Enemies;
using Fenholt.Characters.Enemies.Melee.Zombies.States;
using Fenholt.Enemies;
using Fenholt.Level;
using Fenholt.Reusable.Move;
using Fenholt.Units;
using static Fenholt.Level.CollisionLayers;

namespace Fenholt.Scenes;

/// <summary>The husks of the night: slow ones in three dresses, and fast ones.</summary>
public static class ZombieTemplate
{
    static readonly string[] s_slowLooks = ["figures/zombie", "figures/zombie+figures/zombie-digger", "figures/zombie+figures/zombie-helmet"];
    static readonly AnimatorController s_slowMoves = Moves(ZombieClips.Shamble, ZombieClips.Die, ZombieClips.DieThrown);
    static readonly AnimatorController s_fastMoves = Moves(ZombieClips.Run, ZombieClips.DieNarrow, ZombieClips.DieThrownNarrow);
    static int s_built;

    public static SceneObject Slow() => Build(PooledObject.EnemyType.Zombie, s_slowLooks[s_built++ % s_slowLooks.Length], s_slowMoves, mass: 30);
    public static SceneObject Fast() => Build(PooledObject.EnemyType.Zombie_Swift, "figures/zombie-fast", s_fastMoves, mass: 10);

    static SceneObject Build(PooledObject.EnemyType kind, string figure, AnimatorController moves, float mass)
    {
        LayerMask prey = [CollisionLayers.Player, Unit, Structure];
        var movement = new Movement { acceleration = 30, deceleration = 60, yOffset = -4 };
        var body = new BoxCollider { Center = new(0, 1.7f, 0), Size = new(1.1f, 3.4f, 1) };
        var reach = new BoxCollider { Size = new(1.6f, 2, 1), Enabled = false };
        var attack = new MeleeAttack { attackBox = reach, targetLayers = prey };
        var spot = new LightWeightSpotRange { layers = prey };
        var jumpSensor = new LightWeightSpotRange { layers = prey };
        var (swift, leap) = (new Swift(), new Leap());

        var anim = new ZombieAnimatorControllerNew();
        var fade = new DisappearAnimation();
        var animator = new Animator { Controller = moves, Events = { { "hit", attack.AttackWithBoxCast }, { "dead", fade.Die } } };
        var rig = new Rig
        {
            Figure = figure,
            Extras = ["figures/zombie-extras"],
            Looks =
            {
                { "Body", "Normal", "" },
                { "Body", "Blew", "burst-head -head -cape -glow-eyes" },
                { "Body", "Blew_Side", "burst-side" },
                { "Body", "Blew_Hand", "" },
                { "Hand", "Normal", "" },
                { "Hand", "Blew_Hand", "burst-arm -arm-front" },
            },
        };
        (fade.animator, fade.mainSprites) = (animator, [rig]);
        movement.onMoveLeft.Bind(Walk);
        movement.onMoveRight.Bind(Walk);
        movement.onStop.Bind(Stand);

        var (idle, walk, jump, look, strike) = (
            new ZombieIdleState { stateID = "idle" }, new ZombieWalkState { stateID = "walk" }, new ZombieJumpState { stateID = "jump" },
            new ZombieSpotState { stateID = "spot" }, new ZombieAttackState { stateID = "attack" });
        (idle.walkState, idle.spot, idle.swift) = (walk, spot, swift);
        (walk.spotState, walk.jumpState, walk.movement, walk.spot, walk.jumpSpot, walk.swift, walk.anim) = (look, jump, movement, spot, jumpSensor, swift, anim);
        (jump.attackState, jump.idleState, jump.spot, jump.swiftSensor, jump.swift, jump.anim, jump.attack) = (strike, idle, spot, jumpSensor, swift, anim, attack);
        (look.attackState, look.idleState, look.zombieMovement, look.zombieSpot, look.zombieSwift, look.anim, look.meleeAttack) = (strike, idle, movement, spot, swift, anim, attack);
        (strike.spotState, strike.spot, strike.anim, strike.meleeAttack) = (look, spot, anim, attack);
        jump.jumpPower = 12;
        strike.intervalOffset = 0.2f;
        var mind = new StateManager { currentState = idle, allPossibleStates = [idle, walk, jump, look, strike], skipFrames = { skipFramesCount = -1 } };

        var (head, side, arm) = (Pieces.Burst("effects/pieces-zombie/piece-1", 5, 9), Pieces.Burst("effects/pieces-zombie/piece-3", 4, 7), Pieces.Burst("effects/pieces-zombie/piece-5", 3, 7));
        var fire = Pieces.Flames(0.9f);
        var zombie = new Zombie
        {
            enemyType = kind,
            movement = movement,
            attackType = attack,
            FireParticles = fire,
            poolReturnDelay = 1.8f,
            shootingPriority = new TargetShootingPriority(1),
            body = rig,
            swift = swift,
            leap = leap,
            mass = new Mass { mass = mass },
            life = new LifeSwitch { machine = mind, movement = movement, collider = body },
            headBlow = [head],
            sideBlow = [side],
            armBlow = [arm],
        };
        zombie.onDie.Bind(zombie.DeathBehaviour);
        zombie.onReturnToPool.Bind(zombie.Reset);

        return new SceneObject("Zombie")
        {
            Layer = CollisionLayers.Enemy,
            Components =
            {
                movement, zombie, body, reach, attack, zombie.life, zombie.mass, swift,
                new Body { UseGravity = false }, new CustomGravity(), leap,
                new SyncAnimationSpeed { targetAnimator = animator },
            },
            Children =
            {
                Pieces.Figure(rig, animator, movement, shadowWidth: 1.7f, anim, fade),
                new SceneObject("Mind") { Components = { mind, idle, walk, jump, look, strike } },
                Pieces.Range("Spot", spot, width: 2.5f, height: 3, layer: EnemySense),
                Pieces.Range("JumpSensor", jumpSensor, width: 4, height: 3, ahead: 2, layer: EnemySense),
                new SceneObject("Fire") { Position = new(0, 1.4f, 0), Components = { fire } },
                new SceneObject("Head") { Position = new(0.5f, 2.7f, 0), Components = { head } },
                new SceneObject("Side") { Position = new(0.3f, 1.9f, 0), Components = { side } },
                new SceneObject("Arm") { Position = new(-0.2f, 2, 0), Components = { arm } },
            },
        };

        void Walk()
        {
            anim.Walk(true);
            anim.Run(true);
        }

        void Stand()
        {
            anim.Walk(false);
            anim.Run(false);
        }
    }

    static AnimatorController Moves(Clip walk, Clip die, Clip dieThrown) => new()
    {
        Bools = ["Walk", "Run", "HandsUp"],
        Triggers = ["Attack", "Jump", "TakeDamage", "Die", "Die_V2", "DieFly"],
        Floats = ["Speed=1"],
        States =
        {
            AnimatorState.Any.To("Die", "Die").To("DieForward", "Die_V2").To("DieThrown", "DieFly"),
            new AnimatorState("Idle", ZombieClips.Idle).To("Walk", "Walk").To("Jump", "Jump").To("Strike", "Attack"),
            new AnimatorState("Walk", walk) { PaceBy = "Speed", Drops = ["Attack"] }.To("Jump", "Jump").To("Idle", "!Walk"),
            new AnimatorState("Jump", ZombieClips.Jump) { Speed = 2 }.To("Strike", "Attack").To("Walk", "Walk"),
            new AnimatorState("Strike", ZombieClips.Strike).To("Walk", "Walk", after: 0.75f).Then("Ready"),
            new AnimatorState("Ready", ZombieClips.Idle).To("Walk", "Walk").To("Jump", "Jump").To("Claw", "Attack"),
            new AnimatorState("Claw", ZombieClips.Claw).To("Walk", "Walk", after: 0.75f).Then("Idle"),
            new AnimatorState("Die", die) { IsFinal = true },
            new AnimatorState("DieForward", ZombieClips.DieForward) { IsFinal = true },
            new AnimatorState("DieThrown", dieThrown) { IsFinal = true },
        },
        Layers =
        [
            new AnimatorLayer("Hurt", adds: true)
            {
                new AnimatorState("Unhurt").To("Hurt", "TakeDamage", fade: 0),
                new AnimatorState("Hurt", ZombieClips.Hurt).Then("Unhurt", fade: 0),
            },
        ],
    };
}
