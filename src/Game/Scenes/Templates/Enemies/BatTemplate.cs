/*
 * Builds the bat on top of EnemyBody, but creates the figure and the shadow itself, because the
 * figure hangs at chest height above the bat's position. The states form a loop: idle leads to
 * flying or evading, flying to the attack, the attack back to idle, and evading to flying. Events
 * of the animations trigger the bite and the sounds. A static counter gives successive bats
 * different heights.
 */
namespace Fenholt.Scenes;

/// <summary>Flies over walls.</summary>
public static class BatTemplate
{
    /// <summary>Arrows aim at chest height above a unit's position, so the bat is drawn there.</summary>
    const float Chest = 1.6f;
    /// <summary>
    /// Flying heights above the ground. The greater one also sets the size and the offset of the
    /// spot range, so a change moves both.
    /// </summary>
    const float LeastHeight = 3.2f, MostHeight = 4.4f;

    /// <summary>
    /// Fly has no direct way to Bite: Pike must first bring the bat into Dive, where Attack starts
    /// the bite. Clearing Pike leads from Dive back to Fly.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Attack", "Pike"],
        Triggers = ["TakeDamage", "Die"],
        Floats = ["Beat"],
        States =
        {
            AnimatorState.Any.To("Die", "Die"),
            new AnimatorState("Fly", BatClips.Fly) { StartBy = "Beat" }.To("Dive", "Pike", fade: 0.25f),
            new AnimatorState("Dive", BatClips.Dive).To("Bite", "Attack", fade: 0.05f).To("Fly", "!Pike"),
            new AnimatorState("Bite", BatClips.Bite).To("Dive", "Pike").Then("Fly", fade: 0.2f),
            new AnimatorState("Die", BatClips.Die) { IsFinal = true },
        },
        Layers =
        [
            new AnimatorLayer("Air", adds: true) { new AnimatorState("Sway", BatClips.Sway) { StartBy = "Beat" } },
            Pieces.Wince(BatClips.Hurt, "TakeDamage"),
        ],
    };

    /// <summary>
    /// Shared by all bats. The remainder by 4 gives the heights 3.2, 3.6, 4.0 and 4.4, then 3.2
    /// again.
    /// </summary>
    static int s_built;

    public static SceneObject Build()
    {
        // Neighbours in a swarm fly at different heights.
        var height = LeastHeight + (MostHeight - LeastHeight) * (s_built++ % 4) / 3;
        // Sees = 0 leaves out the guide and its sight range, and Flies leaves out the walking
        // parameter, which this animator lacks. The collider's centre replaces the usual half
        // height, 0.7, to match the raised figure.
        var body = new EnemyBody("bat", "figures/bat", s_moves, size: new(1.6f, 1.4f))
        {
            Movement = { Acceleration = 14, deceleration = 14, YOffset = Landscape.Ground + height }, Collider = { Center = new(0, Chest, 0) },
            Flies = true, Lies = 1.6f, Importance = 1, Sees = 0, Remains = Pieces.Burst("effects/pieces-spider/piece-2", count: 3, strength: 5),
            Rig = { Layer = SortingLayer.Units, Order = 3, HasRim = true },
            Sounds = new()
            {
                steps = Sounds.WingBeat, strike = Sounds.BatDive, hurt = Sounds.BlowOnFlesh, death = Sounds.BatDeath, idle = Sounds.Bat,
                idlePause = new(1.5f, 5),
            },
        };
        var teeth = body.Weapon(reach: new(1.5f, 2), prey: [CollisionLayers.Player, CollisionLayers.Unit]);
        var (spot, anim) = (new LightWeightSpotRange(), new BatAnimationController());
        body.On(("hit", teeth.AttackWithBoxCast), ("dive", body.Sounds.Strike), ("flap", body.Sounds.Step));

        // Evade and dive are created before the states they lead to, so those two links are set
        // afterwards.
        var evade = new BatEvadeState { stateID = "evade", waitTime = 3 };
        var dive = new BatAttackState { stateID = "attack", spot = spot };
        var fly = new BatFlyState { stateID = "fly", attackState = dive, movement = body.Movement, spot = spot, roam = 22 };
        var idle = new BatIdleState { stateID = "idle", flyState = fly, evadeState = evade, animController = anim, timeToRest = 1.5f };
        (evade.flyState, dive.idleState) = (fly, idle);
        // Assemble returns the finished bat, which is then stored in three states. The figure
        // components are empty because Assemble uses them only when Shadow is above 0.
        var bat = idle.bat = dive.bat = evade.bat = body.Assemble(
            new BatObject { EvadeChance = 30, attackTime = 2, attack_Return = 45, groundHeight = Landscape.Ground },
            teeth,
            Pieces.Mind(idle, fly, dive, evade),
            [],
            new SceneObject("Figure") { Position = new(0, Chest, 0), Components = { body.Figure, anim, new OwnRhythm() } },
            new SceneObject("Shadow")
            {
                Scale = new(0.7f, 1, 1),
                Components =
                {
                    new SpriteRenderer { Picture = "effects/shadow", Layer = SortingLayer.Units, Order = -1 }, new ShadowBelow { ground = Landscape.Ground },
                },
            },
            Spot(spot));
        // Die is a final state, so the animator is rebound before the pooled bat is used again.
        bat.onReturnToPool.Bind(body.Animator.Rebind);
        bat.Object.Add(new ChangeColor());
        return bat.Object;
    }

    /// <summary>Detects targets below and slightly ahead.</summary>
    static SceneObject Spot(LightWeightSpotRange spot)
    {
        var range = Pieces.EnemyRange("Spot", spot, width: 5, height: MostHeight + 1, ahead: 2);
        // The range is a child of the bat and has to reach down to the ground. For a bat at 4.4
        // its origin lies at ground level, for one at 3.2 it lies 1.2 below.
        range.Transform.LocalPosition = new(0, -MostHeight, 0);
        return range;
    }
}
