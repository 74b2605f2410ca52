namespace Fenholt.Scenes;

/// <summary>The spider that spits from afar.</summary>
public static class SpitterTemplate
{
    const float CalmSac = 0.3f;

    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk", "Run", "TakeDamage"],
        Triggers = ["Shoot", "Wince", "Die"],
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
            new AnimatorLayer("BodyBob", adds: true) { new AnimatorState("Bob", SpiderClips.BodyBob) },
            new AnimatorLayer("BubblesBob", CalmSac, adds: true) { new AnimatorState("Bob", SpiderClips.SacBob) },
            new AnimatorLayer("HeadShake", weight: 0, adds: true) { new AnimatorState("Shake", SpiderClips.HeadShake) },
            Pieces.Wince(SpiderClips.Hurt, "Wince"),
        ],
    };

    public static SceneObject Build()
    {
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
        var spot = new LightWeightSpotRange();

        var anim = new ZombieSpiderAnimationControllerNew();
        var fade = new DisappearAnimation();
        var sounds = new CharacterSounds { strike = Sounds.Spit, hurt = Sounds.BlowOnFlesh, death = Sounds.SpiderDeath, idle = Sounds.Spider };
        var animator = new Animator
        {
            Controller = s_moves,
            Events =
            {
                { "swell", () => anim.BubblesBobValue(1) }, { "release", () => anim.BubblesBobValue(CalmSac) },
                { "release", attack.TryShoot }, { "release", sounds.Strike }, { "dead", fade.Die },
            },
        };
        var rig = new Rig { Figure = "figures/zombie-spider" };
        (fade.animator, fade.mainSprites) = (animator, [rig]);
        Pieces.OnSteps(movement, anim.Walk);

        var rest = new ZombieSpiderRestState { stateID = "rest" };
        var shoot = new ZombieSpiderShootState { stateID = "shoot", restState = rest, rangedAttack = attack, anim = anim };
        var walk = new ZombieSpiderWalkState { stateID = "walk", movement = movement };
        var idle = new ZombieSpiderIdleState
        {
            stateID = "idle", shootState = shoot, walkState = walk, spot = spot, movement = movement, rangedAttack = attack,
        };
        rest.idleState = shoot.idleState = walk.idleState = idle;
        var mind = Pieces.Mind(idle, walk, shoot, rest);

        var fire = Pieces.Flames(width: 1.8f);
        var pieces = Pieces.Burst("effects/pieces-spider/piece-2", count: 5, strength: 7);
        var life = new LifeSwitch { machine = mind, movement = movement, collider = body };
        var spider = rest.spider = new ZombieSpiderSpitter
        {
            configID = "zombie_spider",
            enemyType = PooledObject.EnemyType.Spider_Spitter,
            movement = movement,
            attackType = attack,
            poolReturnDelay = 1.7f,
            shootingPriority = new TargetShootingPriority(2),
            FireParticles = fire,
            spiderAnimator = anim,
            onReceiveDamage = { () => animator.SetTrigger("Wince"), sounds.Hurt },
            onDie = { life.SwitchOff, anim.Die, sounds.Die, () => pieces.Play() },
            onReturnToPool = { life.SwitchOn },
        };

        // The worse it is hurt, the more it trembles.
        spider.onReceiveDamage.Bind(() => anim.HeadBobValue(1 - spider.Health / spider.MaxHealth));

        var sight = Pieces.EnemyRange("Sight", new LightWeightSpotRange(), width: 30, height: 4);
        return new SceneObject("ZombieSpider")
        {
            Layer = CollisionLayers.Enemy,
            Components = { movement, spider, body, attack, life, new SyncAnimationSpeed { targetAnimator = animator }, Pieces.Guide(sight) },
            Children =
            {
                Pieces.Figure(rig, animator, movement, shadowWidth: 3, anim, fade),
                Pieces.Voice(sounds),
                new SceneObject("Mind") { Components = { mind, mind.allPossibleStates } },
                Pieces.EnemyRange("Spot", spot, width: 18, height: 3),
                mouth,
                sight,
                new SceneObject("Fire") { Position = new(0, 1, 0), Components = { fire } },
                new SceneObject("Pieces") { Position = new(0, 1.3f, 0), Components = { pieces } },
            },
        };
    }
}
