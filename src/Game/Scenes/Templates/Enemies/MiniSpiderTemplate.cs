/*
 * Builds the small spider, either heading for the base or, through OfRoom, staying without a
 * destination. Build creates the body, the jaws and four behaviour states that share one spot
 * range, then lets Assemble join them into one scene object. OfRoom calls Build first and changes
 * two components of the finished spider, so both kinds keep the same states and animations.
 */
namespace Fenholt.Scenes;

/// <summary>Born from the spider mother or hidden in a cocoon.</summary>
public static class MiniSpiderTemplate
{
    /// <summary>
    /// Pounce leads to itself when Attack is set again, but not before 0.97 of the clip, so
    /// repeated attacks chain without passing through Idle. Unlike a state that drops Attack, Walk
    /// can go straight into Pounce.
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

    /// <summary>Waits in its den until a target comes near.</summary>
    public static SceneObject OfRoom()
    {
        // Build sets the destination to Base, so it must run before this method replaces that with
        // Nothing.
        var spider = Build();
        spider.Require<Movement>().useTransformValue = true;
        spider.Require<EnemyAIBehaviourModifier>().destinationType = EnemyAIBehaviourModifier.DestinationType.Nothing;
        return spider;
    }

    public static SceneObject Build()
    {
        var body = new EnemyBody("mini_spider", "figures/mini-spider", s_moves, size: new(1, 1))
        {
            Movement = { Acceleration = 40, deceleration = 80 }, Shadow = 1.1f, Sees = 16,
            Guide = { destinationType = EnemyAIBehaviourModifier.DestinationType.Base, Enabled = true },
            // Drawn in front of other enemies, or the legs of the spider mother would hide it.
            Rig = { Order = 1 }, Remains = Pieces.Burst("effects/pieces-spider/piece-4", count: 2, strength: 5),
            Sounds = new() { strike = Sounds.MiniSpider, death = Sounds.SpiderDeath, idle = Sounds.MiniSpider, idlePause = new(1, 5) },
        };
        var jaws = body.Weapon(reach: new(2, 1.5f));
        var (spot, anim) = (new LightWeightSpotRange(), new MiniSpiderAnimationController());
        // The event plays just the sound. No attack is bound to it here; the jaws are handed to
        // the states bite and gather instead.
        body.Animator.Events.Add("pounce", body.Sounds.Strike);

        var bite = new MiniSpiderSpotState { stateID = "spot", spot = spot, meleeAttack = jaws };
        var gather = new MiniSpiderAttackState { stateID = "attack", spotState = bite, anim = anim, Attack = jaws, intervalOffset = 0.9f };
        var walk = new MiniSpiderWalkState { stateID = "walk", movement = body.Movement, spot = spot };
        // Idle needs walk and gather, and gather needs bite, so idle is created last and the links
        // back to it are filled in afterwards.
        var idle = new MiniSpiderIdleState { stateID = "idle", walkState = walk, attackState = gather, spot = spot };
        (bite.idleState, walk.idleState) = (idle, idle);
        var spider = body.Assemble(
            new MiniSpiderObject(),
            jaws,
            Pieces.Mind(idle, walk, gather, bite),
            [anim, new OwnRhythm()],
            Pieces.EnemyRange("Spot", spot, width: 4.4f, height: 2));
        // Die is a final state, so a spider that goes back to the pool needs its animator reset
        // before it can move again in another life.
        spider.onReturnToPool.Bind(anim.ResetAnimator);
        return spider.Object;
    }
}
