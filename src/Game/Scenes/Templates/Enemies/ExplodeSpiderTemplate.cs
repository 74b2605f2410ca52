/*
 * Builds a spider that walks up to its target, burns a fuse, leaps and explodes. The states run
 * from idle to walk to jump, and the jump state holds everything the explosion needs: damage area,
 * particles, shake and sound. These parts are built in advance and kept switched off. The jump
 * state also needs the finished spider, so most of its links are set after Assemble. A spider that
 * is killed takes the path through Perish instead.
 */
namespace Fenholt.Scenes;

/// <summary>A walking bomb. Killed early it does no harm, and its explosion also hits other enemies.</summary>
public static class ExplodeSpiderTemplate
{
    /// <summary>Draws the explosion in front of the hero when the spider has jumped at him.</summary>
    const float InFront = -1.5f;

    static readonly Color s_glow = new(1.25f, 0.86f, 0.6f);

    /// <summary>
    /// JumpPrepare lights the fuse from Idle or Walk, and clearing it returns to Idle. Once
    /// JumpReady has led to Leap, only Die leads out of it.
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
        var body = new EnemyBody("explode_spider", "figures/explode-spider", s_moves, size: new(1.8f, 1.8f))
        {
            Shadow = 2, Importance = 3, Remains = Pieces.Burst("effects/pieces-spider/piece-2", count: 4, strength: 6),
            Sounds = new() { strike = Sounds.SpiderFuse, hurt = Sounds.BlowOnFlesh, death = Sounds.SpiderDeath, idle = Sounds.Spider },
        };
        var (spot, group, blast) = (new LightWeightSpotRange(), new SortingGroup { Layer = SortingLayer.Units }, new SpiderAreaDamage { Enabled = false });
        var (fire, shake) = (GrenadeTemplate.Explosion(), GrenadeTemplate.Shake());
        var burst = fire.Require<ParticleSystem>();
        // The explosion belongs to a pooled enemy, so it must still be there when the spider is
        // used again.
        burst.RemovesItself = false;
        fire.Active = shake.Active = false;
        fire.Transform.LocalPosition = new(0, 0, InFront);
        var anim = new ExplodeSpiderAnimationController { anim = body.Animator };

        // Created in reverse order, because each state takes the next one as its target.
        var jump = new ExpSpiderJumpState { stateID = "jump", jumpTime = 0.6f, jumpForce = 3 };
        var walk = new ExpSpiderWalkState { stateID = "walk", jumpState = jump, movement = body.Movement, spot = spot };
        var idle = new ExpSpiderIdleState { stateID = "idle", walkState = walk };
        var mind = Pieces.Mind(idle, walk, jump);
        body.Animator.Events.Add("fuse", body.Sounds.Strike);
        // The jump starts at this event of the animation, not when the state is entered, so it
        // stays in step with the picture.
        body.Animator.Events.Add("leap", jump.JumpToBuild);
        // This has to be set before Assemble, which binds either Falls or the usual Fall to onDie.
        // A later change would have no effect.
        body.Falls = Perish;
        // There is no melee attack to add: the harm comes from the blast, whose collider and
        // damage component both start disabled.
        var spider = body.Assemble(
            new ExplodeSpider { enemyType = PooledObject.EnemyType.Explode_Spider, spiderAnimator = anim, jumpState = jump, spiderExplodeAttack = blast },
            attack: null, mind, [anim, group],
            Pieces.EnemyRange("Spot", spot, width: 9, height: 3),
            new SceneObject("Blast")
            {
                Position = new(0, 1, 0),
                Components = { new BoxCollider { IsTrigger = true, Size = new(2.6f, 2.5f, 1), Enabled = false }, blast },
            },
            fire, shake);
        // The light hangs on the object of the rig, so it can only be added once Assemble has
        // created the figure.
        body.Rig.Object.Children.Add(new SceneObject("Glow")
        {
            Components = { new PartLink { Part = "glow-sac" }, new PointLight { Color = s_glow, OuterRadius = 3.5f, Intensity = 0.6f }, Pieces.Flicker() },
        });
        (jump.walkState, jump.spider, jump.spiderCollider, jump.spiderStateMachine) = (walk, spider, body.Collider, mind);
        (jump.anim, jump.sortingGroup, jump.targetSpot) = (anim, group, spot);
        (jump.explosionDamage, jump.explosionParticles, jump.explosionShake, jump.explodeSource) =
            (blast, burst, shake.Require<ShakeImpacter>(), fire.Require<AudioSource>());
        return spider.Object;

        // After the explosion there is no figure left to animate.
        void Perish()
        {
            // An inactive figure skips the death animation, the cry and the flying pieces.
            if (!body.Rig.Object.Active) return;
            body.Fall();
            // The living layers have one state each and no way out of it, so the Die trigger alone
            // would not end them.
            anim.DisableLayers();
        }
    }

    /// <summary>
    /// Adds its movement to that of the base layer, so the part keeps moving whatever the body
    /// does.
    /// </summary>
    static AnimatorLayer Living(string part, Clip clip) => new(part, adds: true) { new AnimatorState(clip.Name, clip) };
}
