/*
 * Builds slow and fast zombies, and offers the pieces from which other templates can make their
 * own: Build, Moves, SlowFigure, JumpSensor and Limbs. Slow, Fast and OfRoom differ in figure,
 * controller, mass and walking state, and all go through Build. It creates the body, the claws and
 * the jumping parts, hands them as Limbs to the think function, and assembles the returned states
 * and ranges with the zombie. Which costume comes next depends on the static counter s_built, the
 * one thing that changes between calls.
 */
namespace Fenholt.Scenes;

/// <summary>Slow zombies in three costumes, and fast ones.</summary>
public static class ZombieTemplate
{
    /// <summary>
    /// A plus sign joins a costume to the basic figure, so the digger and the helmet are drawn with
    /// the same zombie.
    /// </summary>
    static readonly string[] s_slowFigures = ["figures/zombie", "figures/zombie+figures/zombie-digger", "figures/zombie+figures/zombie-helmet"];
    /// <summary>
    /// In these moves the first Attack leads from Idle to Strike and on to Ready, the second from
    /// Ready to Claw and back to Idle. Walking after either blow returns through Idle, so the next
    /// one is Strike again.
    /// </summary>
    static readonly AnimatorController s_slowMoves = Moves(ZombieClips.Shamble, ZombieClips.Die, ZombieClips.DieThrown);
    /// <summary>
    /// Uses the narrow versions of two death clips along with the run, as the fast zombie has a
    /// figure of its own.
    /// </summary>
    static readonly AnimatorController s_fastMoves = Moves(ZombieClips.Run, ZombieClips.DieNarrow, ZombieClips.DieThrownNarrow);
    static int s_built;

    public static SceneObject Slow() => Slow(waits: false);

    /// <summary>
    /// Each call creates a new animation component, while the controller is shared by the fast
    /// zombies.
    /// </summary>
    public static SceneObject Fast() => Build(
        "zombie_fast", PooledObject.EnemyType.Zombie_Swift, "figures/zombie-fast", s_fastMoves, mass: 10, new(),
        static limbs => Think(limbs, waits: false));

    /// <summary>Waits in its room until a target comes near.</summary>
    public static SceneObject OfRoom() => Pieces.OfRoom(Slow(waits: true), DepthsValues.ZombiesDamage);

    static SceneObject Slow(bool waits) => Build(
        "zombie", PooledObject.EnemyType.Zombie, SlowFigure(), s_slowMoves, mass: 30, new(), limbs => Think(limbs, waits));

    /// <summary>
    /// Goes through the costumes in turn: counts 0, 1, 2 and 3 give plain, digger, helmet and plain
    /// again. Each caller moves the same counter on, so the costume does not depend on who asks.
    /// </summary>
    public static string SlowFigure() => s_slowFigures[s_built++ % s_slowFigures.Length];

    /// <param name="think">Creates its states, starting with the initial one, and the ranges in which they look for targets.</param>
    public static SceneObject Build(
        string id, PooledObject.EnemyType kind, string figure, AnimatorController moves, float mass, ZombieAnimatorControllerNew anim,
        Func<Limbs, (State[] States, SceneObject[] Ranges)> think, string walks = "Walk")
    {
        // Body, Hand and Wounds are separate groups of looks, so a lost arm can be shown together
        // with wounds. For that reason Blew_Hand is empty under Body: the change of the arm is
        // made by the Hand group. A leading minus takes a part away, as in the burst head, which
        // replaces the head.
        var body = new EnemyBody(id, figure, moves, size: new(1.1f, 3.4f), "figures/zombie-extras")
        {
            Shadow = 1.7f, Lies = 1.8f, Importance = 1, Walks = walks,
            Rig =
            {
                Looks =
                {
                    { "Body", "Normal", "" },
                    { "Body", "Blew", "burst-head -head -cape -glow-eyes" },
                    { "Body", "Blew_Side", "burst-side" }, { "Body", "Blew_Hand", "" },
                    { "Hand", "Normal", "" }, { "Hand", "Blew_Hand", "burst-arm -arm-front" },
                    { "Wounds", "Normal", "" }, { "Wounds", "Hurt", "wound-1" }, { "Wounds", "Badly_Hurt", "wound-1 wound-2" },
                },
            },
            Sounds = new()
            {
                steps = Sounds.StepOnSand, strike = Sounds.ZombieAttack, hurt = Sounds.BlowOnFlesh, death = Sounds.ZombieDeath,
                idle = Sounds.ZombieGroan,
            },
        };
        var claws = body.Weapon(reach: new(1.6f, 2));
        // These two are used three ways: by the zombie, as components of the root, and, for swift,
        // by the states. They must stay the same instances throughout.
        var (swift, leap) = (new Swift(), new Leap());
        body.Animator.Events.Add("hit", claws.AttackWithBoxCast);
        body.Animator.Events.Add("hit", body.Sounds.Strike);
        // Makes the zombie run whenever it moves, because it only jumps while running.
        Pieces.OnSteps(body.Movement, anim.Run);
        // Called after the weapon and the run handler are set up, but before Assemble, which needs
        // the states and ranges it returns. The first state is the initial one.
        var (states, ranges) = think(new(body.Movement, claws, swift, anim));

        // Each burst is given to the zombie, which sets it off, and is also placed in the scene
        // below at the height of its part: head 2.7, arm 2, side 1.9.
        var headPieces = Pieces.Burst("effects/pieces-zombie/piece-1", count: 5, strength: 9);
        var sidePieces = Pieces.Burst("effects/pieces-zombie/piece-3", count: 4, strength: 7);
        var armPieces = Pieces.Burst("effects/pieces-zombie/piece-5", count: 3, strength: 7);
        var zombie = new Zombie
        {
            enemyType = kind, life = body.Life, swift = swift, leap = leap, mass = new Mass { ObjectMass = mass }, body = body.Rig,
            headBlow = [headPieces], sideBlow = [sidePieces], armBlow = [armPieces],
        };
        // The class Zombie chooses the death animation by the part that has burst.
        body.Falls = body.Sounds.Die;
        // body.Falls carries just the sound, so the death animation depends on this binding.
        zombie.onDie.Bind(zombie.DeathBehaviour);
        // A zombie may come back from the pool after losing parts and ending in a final death
        // state, so it has to be reset on return.
        zombie.onReturnToPool.Bind(zombie.Reset);
        var root = body.Assemble(
            zombie, claws, Pieces.Mind(states), [anim, new BlinkAnimaton()],
            [
                .. ranges,
                new("Head") { Position = new(0.5f, 2.7f, 0), Components = { headPieces } },
                new("Side") { Position = new(0.3f, 1.9f, 0), Components = { sidePieces } },
                new("Arm") { Position = new(-0.2f, 2, 0), Components = { armPieces } },
            ]).Object;
        // The Body has its own gravity switched off because CustomGravity takes that over; with
        // both, the zombie would be pulled down twice. The mass and swift added here are the ones
        // that the zombie already holds.
        root.Components.Add([zombie.mass, swift, new Body { UseGravity = false }, new CustomGravity(), leap]);
        return root;
    }

    static (State[], SceneObject[]) Think(Limbs limbs, bool waits)
    {
        var (movement, claws, swift, anim) = limbs;
        // spot is for prey within reach of the claws, jumpSensor for prey to leap at. Walk and
        // jump hold both, so they can tell the two cases apart.
        var (spot, jumpSensor) = (new LightWeightSpotRange(), new LightWeightSpotRange());
        var look = new ZombieSpotState
        {
            stateID = "spot", zombieMovement = movement, zombieSpot = spot, zombieSwift = swift, anim = anim, meleeAttack = claws,
        };
        var strike = new ZombieAttackState { stateID = "attack", spotState = look, anim = anim, Attack = claws, intervalOffset = 0.2f };
        // Links to strike, so a leap can pass straight into a blow; the animator has the matching
        // transition from Jump to Strike.
        var jump = new ZombieJumpState
        {
            stateID = "jump", attackState = strike, jumpPower = 12, anim = anim, swift = swift, swiftSensor = jumpSensor, spot = spot, attack = claws,
        };
        // Only the type depends on waits. The links are set below for both, so a new one needs to
        // be added just once.
        var walk = waits ? new ZombieWalkDungeonState { stateID = "walk" } : new ZombieWalkState { stateID = "walk" };
        (walk.spotState, walk.jumpState, walk.movement, walk.swift) = (look, jump, movement, swift);
        (walk.spot, walk.jumpSpot, walk.anim) = (spot, jumpSensor, anim);
        // Idle needs walk, and walk needs look and jump, so the links that point back to idle or
        // on to strike are completed last.
        var idle = new ZombieIdleState { stateID = "idle", walkState = walk, spot = spot, swift = swift };
        (look.attackState, look.idleState, jump.idleState) = (strike, idle, idle);
        return ([idle, walk, jump, look, strike], [Pieces.EnemyRange("Spot", spot, width: 2.8f, height: 3), JumpSensor(jumpSensor)]);
    }

    /// <summary>
    /// The range is shifted 2 ahead of the zombie, so that it notices prey in front of it in time
    /// to leap.
    /// </summary>
    public static SceneObject JumpSensor(LightWeightSpotRange range) => Pieces.EnemyRange("JumpSensor", range, width: 4, height: 3, ahead: 2);

    /// <summary>The parts that the states of a zombie control.</summary>
    public sealed record Limbs(Movement Movement, MeleeAttack Claws, Swift Swift, ZombieAnimatorControllerNew Anim);

    /// <summary>Alternates between two attack animations.</summary>
    /// <param name="walks">The animator's parameter that is true while it walks.</param>
    public static AnimatorController Moves(Clip walk, Clip die, Clip dieThrown, string walks = "Walk", params AnimatorLayer[] more) => new()
    {
        Bools = [walks, "Run", "HandsUp"],
        Triggers = ["Attack", "Jump", "TakeDamage", "Die", "Die_V2", "DieFly", "StartEmission", "Blink"],
        Floats = ["Speed=1"],
        States =
        {
            AnimatorState.Any.To("Die", "Die").To("DieForward", "Die_V2").To("DieThrown", "DieFly"),
            new AnimatorState("Idle", ZombieClips.Idle)
                .To("Climb", "StartEmission", fade: 0).To("Walk", walks).To("Jump", "Jump").To("Strike", "Attack"),
            new AnimatorState("Climb", ZombieClips.ClimbOut).To("Walk", walks, fade: 0.3f).To("Strike", "Attack"),
            new AnimatorState("Walk", walk) { PaceBy = "Speed", Drops = ["Attack"] }.To("Jump", "Jump").To("Idle", $"!{walks}"),
            new AnimatorState("Jump", ZombieClips.Jump) { Speed = 2 }.To("Strike", "Attack").To("Walk", walks),
            new AnimatorState("Strike", ZombieClips.Strike).To("Walk", walks, after: 0.75f).Then("Ready"),
            new AnimatorState("Ready", ZombieClips.Idle).To("Walk", walks).To("Jump", "Jump").To("Claw", "Attack"),
            new AnimatorState("Claw", ZombieClips.Claw).To("Walk", walks, after: 0.75f).Then("Idle"),
            new AnimatorState("Die", die) { IsFinal = true },
            new AnimatorState("DieForward", ZombieClips.DieForward) { IsFinal = true },
            new AnimatorState("DieThrown", dieThrown) { IsFinal = true },
        },
        Layers = [Pieces.Eyes(), Pieces.Wince(ZombieClips.Hurt, "TakeDamage"), .. more],
    };
}
