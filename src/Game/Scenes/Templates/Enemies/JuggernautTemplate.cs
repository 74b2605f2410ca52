/*
 * Builds the juggernaut's scene object: the static s_moves holds its animation states, and the
 * private Build joins the body, the axe, four behaviour states and two sense ranges. Both public
 * entries lead to that Build; the flag waits picks the walking state, and OfRoom also passes the
 * result through Pieces.OfRoom. The states share one anim and one spot, while animation events
 * time the blow itself. The states refer to each other in a circle, so the last links are set once
 * all of them exist.
 */
namespace Fenholt.Scenes;

/// <summary>A huge, slow enemy with an axe.</summary>
public static class JuggernautTemplate
{
    /// <summary>
    /// Attack leads from Idle to Chop and on to Ready, and the next Attack leads from there to
    /// Sweep and back to Idle, so blows alternate while it stands. Walking in between returns
    /// through Idle and starts again with Chop. This object is shared by each juggernaut built,
    /// hence With gets factories; an instance stored here would be shared too.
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
                // The names Axe, Shown and Hidden must match the Looks that Build gives to the
                // Rig, where Hidden maps to "-tool".
                new AnimatorState("Shown").With(static () => new ChangeLook("Axe", "Shown")).To("Hidden", "!Axe"),
                new AnimatorState("Hidden").With(static () => new ChangeLook("Axe", "Hidden")).To("Shown", "Axe"),
            },
            Pieces.Eyes(), Pieces.Wince(JuggernautClips.Hurt, "TakeDamage"),
        ],
    };

    public static SceneObject Build() => Build(waits: false);

    /// <summary>Waits in its room until a target comes near.</summary>
    public static SceneObject OfRoom() => Pieces.OfRoom(Build(waits: true), DepthsValues.JuggernautsDamage);

    static SceneObject Build(bool waits)
    {
        var body = new EnemyBody("juggernaut", "figures/juggernaut", s_moves, size: new(2.4f, 5))
        {
            Movement = { Acceleration = 10, deceleration = 30 }, Shadow = 3.2f, Lies = 2.8f, Importance = 3,
            Rig = { Looks = { { "Axe", "Shown", "" }, { "Axe", "Hidden", "-tool" } } },
            Sounds = new()
            {
                steps = Sounds.StepOnSand, strike = Sounds.BlowOnIron, hurt = Sounds.BlowOnFlesh, death = Sounds.ZombieDeath,
                idle = Sounds.Juggernaut,
            },
        };
        // The axe pushes its targets back.
        var swing = new BoxCollider { IsTrigger = true, Center = new(1.6f, 1.5f, 0), Size = new(3.2f, 3, 1), Enabled = false };
        // In the hand's own space the box spans 0 to 3.2 across and 0 to 3 up, which is its centre
        // plus and minus half its size. It starts disabled, and the events "hit" and "ended" open
        // and close it.
        var hand = new SceneObject("Axe") { Layer = CollisionLayers.EnemyHit, Components = { swing, new KnockBack { knockForce = 9 } } };
        var axe = body.Weapon(reach: new(2.5f, 3), hand: hand);
        var (spot, bigSpot, anim) = (new LightWeightSpotRange(), new LightWeightSpotRange(), new JuggernautAnimationController());
        (axe.OnBoxEnabled, axe.OnBoxDisabled) = (() => swing.Enabled = true, () => swing.Enabled = false);
        body.On(
            ("hit", () => axe.OnBoxEnabled()), ("hit", axe.AttackWithBoxCast), ("hit", body.Sounds.Strike), ("ended", () => axe.OnBoxDisabled()));

        var rest = new EnemyMeleeRest { stateID = "rest", spot = spot };
        var strike = new JuggAttackState { stateID = "attack", restState = rest, spot = spot, anim = anim, Attack = axe };
        // Both walking states fit the type EnemyMeleeWalk, so the wiring below is the same for
        // either; bigSpot goes to the one chosen when waits is false.
        EnemyMeleeWalk walk = waits
            ? new JuggWalkDungeonState { stateID = "walk", attackState = strike, movement = body.Movement, spot = spot }
            : new JuggWalkState { stateID = "walk", attackState = strike, movement = body.Movement, spot = spot, bigSpot = bigSpot };
        var idle = new JuggIdleState { stateID = "idle", walkState = walk, attackState = strike, spot = spot };
        (rest.attackState, rest.idleState) = (strike, idle);
        return body.Assemble(
            new Juggernaut { enemyType = PooledObject.EnemyType.Juggernaut, juggernautAnimator = anim }, axe, Pieces.Mind(idle, walk, strike, rest),
            [anim, new BlinkAnimaton { blinkInterval = 4 }],
            hand, Pieces.EnemyRange("Spot", spot, width: 4, height: 4), Pieces.EnemyRange("BigSpot", bigSpot, width: 16, height: 4)).Object;
    }
}
