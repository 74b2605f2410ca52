/*
 * Builds the complete object tree of the exploding spider in one call to Build. The components are
 * created first and wired to each other by direct reference, then placed in the returned tree.
 * Three states drive the spider, with idle leading to walk and walk to jump, while the animator
 * reports back through named events that sound the fuse, start the leap and fade the body. Damage,
 * death and the return to the pool arrive as callbacks on ExplodeSpider. The animation controller
 * is static, so every spider built gets the same definition.
 */
namespace Fenholt.Scenes;

/// <summary>A bomb on eight legs. Shot in time, it does no harm; lured back, it tears up its own kind.</summary>
public static class ExplodeSpiderTemplate
{
    /// <summary>Of the hero, if it has jumped at him.</summary>
    const float InFront = -1.5f;

    static readonly Color s_glow = new(1.25f, 0.86f, 0.6f);

    /// <summary>
    /// Walk toggles between Idle and Walk, JumpPrepare leads from either into Fuse, and JumpReady
    /// leads on to Leap. Fuse can still fall back to Idle if JumpPrepare is cleared, but Leap has
    /// no way out of its own, so after it the base layer can go nowhere but to Die. The four Living
    /// layers play on top throughout.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk", "JumpPrepare", "JumpReady"],
        Triggers = ["TakeDamage", "Die"],
        Floats = ["Speed=1"],
        States =
        {
            AnimatorState.Any.To("Die", "Die"),
            new AnimatorState("Idle", ExplodeSpiderClips.Idle).To("Fuse", "JumpPrepare").To("Walk", "Walk"),
            new AnimatorState("Walk", ExplodeSpiderClips.Crawl) { PaceBy = "Speed" }.To("Fuse", "JumpPrepare").To("Idle", "!Walk"),
            new AnimatorState("Fuse", ExplodeSpiderClips.Fuse).To("Leap", "JumpReady", fade: 0.05f).To("Idle", "!JumpPrepare"),
            new AnimatorState("Leap", ExplodeSpiderClips.Leap),
            new AnimatorState("Die", ExplodeSpiderClips.Die) { IsFinal = true },
        },
        Layers =
        [
            Living("Head", ExplodeSpiderClips.Peer), Living("Body", ExplodeSpiderClips.Swell),
            Living("Floating Parts", ExplodeSpiderClips.Throb), Living("Goo", ExplodeSpiderClips.Blink),
            Pieces.Wince(ExplodeSpiderClips.Hurt, "TakeDamage"),
        ],
    };

    public static SceneObject Build()
    {
        // The deceleration is twice the acceleration: if both are applied evenly, the spider stops
        // in half the time it needs to reach full speed.
        var movement = new Movement { acceleration = 30, deceleration = 60, yOffset = Landscape.Ground };
        var body = new BoxCollider { Center = new(0, 0.9f, 0), Size = new(1.8f, 1.8f, 1) };
        var spot = new LightWeightSpotRange();
        // Starts disabled, as does the trigger box beside it in the Blast object. The jump state
        // receives it below as explosionDamage.
        var blast = new SpiderAreaDamage { Enabled = false };
        var (fire, shake) = (GrenadeTemplate.Explosion(), GrenadeTemplate.Shake());
        var burst = fire.Require<ParticleSystem>();
        // The spider goes back to a pool and is used again, so its explosion must still be there
        // after it has played.
        burst.RemovesItself = false;
        // Both are children of the spider from the start, so they stay inactive until the
        // explosion is wanted.
        fire.Active = shake.Active = false;
        fire.Transform.LocalPosition = new(0, 0, InFront);

        var fade = new DisappearAnimation();
        var sounds = new CharacterSounds { strike = Sounds.SpiderFuse, hurt = Sounds.BlowOnFlesh, death = Sounds.SpiderDeath, idle = Sounds.Spider };
        var jump = new ExpSpiderJumpState { stateID = "jump", jumpTime = 0.6f, jumpForce = 3 };
        // The animation sets the timing here: "fuse" plays the strike sound, "leap" calls the jump
        // state and "dead" starts the fade. That is why sounds, jump and fade must exist before
        // the animator.
        var animator = new Animator { Controller = s_moves, Events = { { "fuse", sounds.Strike }, { "leap", jump.JumpToBuild }, { "dead", fade.Die } } };
        var anim = new ExplodeSpiderAnimationController { anim = animator };
        var group = new SortingGroup { Layer = SortingLayer.Units };
        var rig = new Rig { Figure = "figures/explode-spider" };
        (fade.animator, fade.mainSprites) = (animator, [rig]);
        Pieces.OnSteps(movement, anim.Walk);

        // Walk and jump refer to each other. Jump is therefore created first, and its walkState is
        // filled in once the spider exists.
        var walk = new ExpSpiderWalkState { stateID = "walk", jumpState = jump, movement = movement, spot = spot };
        var idle = new ExpSpiderIdleState { stateID = "idle", walkState = walk };
        var mind = Pieces.Mind(idle, walk, jump);

        var flames = Pieces.Flames(width: 1.2f);
        var pieces = Pieces.Burst("effects/pieces-spider/piece-2", count: 4, strength: 6);
        // SwitchOff runs on death and SwitchOn on the return to the pool. Leave out the second and
        // a reused spider would keep its state machine, movement and collider switched off.
        var life = new LifeSwitch { machine = mind, movement = movement, collider = body };
        var figure = Pieces.Figure(rig, animator, movement, shadowWidth: 2, anim, fade, group);
        figure.Children.Add(new SceneObject("Glow")
        {
            Components = { new PartLink { Part = "glow-sac" }, new PointLight { Color = s_glow, OuterRadius = 3.5f, Intensity = 0.6f }, Pieces.Flicker() },
        });
        var spider = new ExplodeSpider
        {
            configID = "explode_spider",
            enemyType = PooledObject.EnemyType.Explode_Spider,
            movement = movement,
            poolReturnDelay = 1.7f,
            shootingPriority = new TargetShootingPriority(3),
            FireParticles = flames,
            spiderAnimator = anim,
            jumpState = jump,
            spiderExplodeAttack = blast,
            onReceiveDamage = { () => animator.SetTrigger("TakeDamage"), sounds.Hurt },
            onDie = { life.SwitchOff, Perish },
            onReturnToPool = { life.SwitchOn },
        };
        (jump.walkState, jump.spider, jump.spiderCollider, jump.spiderStateMachine) = (walk, spider, body, mind);
        (jump.anim, jump.sortingGroup, jump.targetSpot) = (anim, group, spot);
        (jump.explosionDamage, jump.explosionParticles, jump.explosionShake, jump.explodeSource) =
            (blast, burst, shake.Require<ShakeImpacter>(), fire.Require<AudioSource>());

        // The wide range, 30 across, goes to Pieces.Guide. The walk and jump states use the
        // narrower "spot", 9 across, so the two can be tuned apart.
        var sight = Pieces.EnemyRange("Sight", new LightWeightSpotRange(), width: 30, height: 4);
        return new SceneObject("ExplodeSpider")
        {
            Layer = CollisionLayers.Enemy,
            Components = { movement, spider, body, life, new SyncAnimationSpeed { targetAnimator = animator }, Pieces.Guide(sight) },
            Children =
            {
                figure,
                Pieces.Voice(sounds),
                new SceneObject("Mind") { Components = { mind, mind.allPossibleStates } },
                Pieces.EnemyRange("Spot", spot, width: 9, height: 3),
                sight,
                new SceneObject("Blast") { Position = new(0, 1, 0), Components = { new BoxCollider { IsTrigger = true, Size = new(2.6f, 2.5f, 1), Enabled = false }, blast } },
                fire, shake,
                new SceneObject("Fire") { Position = new(0, 0.8f, 0), Components = { flames } },
                new SceneObject("Pieces") { Position = new(0, 1, 0), Components = { pieces } },
            },
        };

        // Of one that has burst nothing is left to fall.
        void Perish()
        {
            // SwitchOff comes before Perish in onDie, so it has already run even when this returns
            // early.
            if (!figure.Active) return;
            anim.Die();
            anim.DisableLayers();
            sounds.Die();
            pieces.Play();
        }
    }

    /// <summary>
    /// Makes an additive layer named after the part, with a single state and no transitions, so its
    /// clip is never exchanged for another.
    /// </summary>
    static AnimatorLayer Living(string part, Clip clip) => new(part, adds: true) { new AnimatorState(clip.Name, clip) };
}
