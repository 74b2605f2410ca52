/*
 * Builds a small pouncing enemy, either for the open road or for a den. Build creates the
 * movement, attack, animator and four states, connects them through shared instances and returns
 * the finished object; OfRoom then changes two settings on that result. The spot range feeds the
 * states, while the wider sight range feeds the guide that chooses a destination. Death and the
 * return to the pool switch the same parts off and on.
 */
namespace Fenholt.Scenes;

/// <summary>The young of the spider mother, and what waits in a cocoon.</summary>
public static class MiniSpiderTemplate
{
    /// <summary>
    /// Pounce can lead into itself: if Attack is set again by 0.97 of the clip, the next pounce
    /// follows without a visit to Idle. Otherwise the spider falls back to Idle.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk", "Run"],
        Triggers = ["Attack", "TakeDamage", "Die", "Die_V2"],
        Floats = ["Beat", "Speed=1"],
        States =
        {
            AnimatorState.Any.To("Die", "Die", fade: 0.05f),
            new AnimatorState("Idle", MiniSpiderClips.Idle) { StartBy = "Beat" }.To("Pounce", "Attack").To("Walk", "Walk"),
            new AnimatorState("Walk", MiniSpiderClips.Crawl) { PaceBy = "Speed", StartBy = "Beat" }.To("Pounce", "Attack").To("Idle", "!Walk"),
            new AnimatorState("Pounce", MiniSpiderClips.Pounce).To("Pounce", "Attack", after: 0.97f, fade: 0.05f).Then("Idle", fade: 0.05f),
            new AnimatorState("Die", MiniSpiderClips.Die) { IsFinal = true },
        },
        Layers = [Pieces.Wince(MiniSpiderClips.Hurt, "TakeDamage")],
    };

    /// <summary>Stays in its den until somebody comes near.</summary>
    public static SceneObject OfRoom()
    {
        var spider = Build();
        spider.Require<Movement>().useTransformValue = true;
        // Replaces the Base destination that Build sets, so the spider has no goal to march to and
        // stays where it was placed.
        spider.Require<EnemyAIBehaviourModifier>().destinationType = EnemyAIBehaviourModifier.DestinationType.Nothing;
        return spider;
    }

    public static SceneObject Build()
    {
        var movement = new Movement { acceleration = 40, deceleration = 80, yOffset = Landscape.Ground };
        var body = new BoxCollider { Center = new(0, 0.5f, 0), Size = new(1, 1, 1) };
        var reach = new BoxCollider { Size = new(2, 1.5f, 1), Enabled = false };
        var attack = new MeleeAttack { attackBox = reach, targetLayers = Pieces.Prey };
        var spot = new LightWeightSpotRange();

        var anim = new MiniSpiderAnimationController();
        var fade = new DisappearAnimation();
        var sounds = new CharacterSounds { strike = Sounds.MiniSpider, death = Sounds.SpiderDeath, idle = Sounds.MiniSpider, idlePause = new(1, 5) };
        var animator = new Animator { Controller = s_moves, Events = { { "pounce", sounds.Strike }, { "dead", fade.Die } } };
        // Else they would be lost between the legs of their mother.
        var rig = new Rig { Figure = "figures/mini-spider", Order = 1 };
        (fade.animator, fade.mainSprites) = (animator, [rig]);
        Pieces.OnSteps(movement, anim.Walk);

        // Idle needs walk and gather, while bite and walk need idle, so the idleState links are
        // filled in after all four exist. Note the IDs: bite is "spot" and gather is "attack".
        // Both hold the attack, since no animation event calls it here.
        var bite = new MiniSpiderSpotState { stateID = "spot", spot = spot, meleeAttack = attack };
        var gather = new MiniSpiderAttackState { stateID = "attack", spotState = bite, anim = anim, meleeAttack = attack, intervalOffset = 0.9f };
        var walk = new MiniSpiderWalkState { stateID = "walk", movement = movement, spot = spot };
        var idle = new MiniSpiderIdleState { stateID = "idle", walkState = walk, attackState = gather, spot = spot };
        (bite.idleState, walk.idleState) = (idle, idle);
        var mind = Pieces.Mind(idle, walk, gather, bite);

        var fire = Pieces.Flames(width: 0.6f);
        var pieces = Pieces.Burst("effects/pieces-spider/piece-4", count: 2, strength: 5);
        var life = new LifeSwitch { machine = mind, movement = movement, collider = body };
        // The spider is reused after its return to the pool. Die is a final state of the animator,
        // so the return resets the animator as well as switching the parts back on.
        var spider = new MiniSpiderObject
        {
            configID = "mini_spider",
            movement = movement,
            attackType = attack,
            poolReturnDelay = 1.7f,
            shootingPriority = new TargetShootingPriority(0),
            FireParticles = fire,
            onReceiveDamage = { anim.TakeDamage },
            onDie = { life.SwitchOff, anim.Die, sounds.Die, () => pieces.Play() },
            onReturnToPool = { life.SwitchOn, anim.ResetAnimator },
        };

        var sight = Pieces.EnemyRange("Sight", new LightWeightSpotRange(), width: 16, height: 3);
        // Takes the range back out of sight, so guide and the Sight child share one instance. It
        // is 16 wide and so reaches 8 to either side, against 2.2 for Spot.
        var guide = new EnemyAIBehaviourModifier { destinationType = EnemyAIBehaviourModifier.DestinationType.Base, spot = sight.Require<LightWeightSpotRange>() };
        return new SceneObject("MiniSpider")
        {
            Layer = CollisionLayers.Enemy,
            Components = { movement, spider, body, reach, attack, life, new SyncAnimationSpeed { targetAnimator = animator }, guide },
            Children =
            {
                Pieces.Figure(rig, animator, movement, shadowWidth: 1.1f, anim, fade, new OwnRhythm()),
                Pieces.Voice(sounds),
                new SceneObject("Mind") { Components = { mind, mind.allPossibleStates } },
                Pieces.EnemyRange("Spot", spot, width: 4.4f, height: 2),
                sight,
                new SceneObject("Fire") { Position = new(0, 0.5f, 0), Components = { fire, pieces } },
            },
        };
    }
}
