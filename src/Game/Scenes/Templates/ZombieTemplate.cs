/*
 * Assembles complete zombie scene objects in code. Slow, Fast and OfRoom choose the id, kind,
 * figure, animation set, mass and walking behaviour, and Build does the rest: it creates the
 * components, links them by reference and places the same instances in a tree of child objects.
 * The order inside Build matters, because animator events point to methods of parts made earlier,
 * and the behaviour states refer to each other in a circle that is closed only after the last one
 * exists. Moves describes the animation graph, which is made once for each pace and shared by the
 * zombies of that pace.
 */
namespace Fenholt.Scenes;

/// <summary>The husks of the night: slow ones in three dresses, and fast ones.</summary>
public static class ZombieTemplate
{
    static readonly string[] s_slowFigures = ["figures/zombie", "figures/zombie+figures/zombie-digger", "figures/zombie+figures/zombie-helmet"];
    /// <summary>
    /// Made once and handed to each slow zombie, so a change to it reaches all of them. In the
    /// graph from Moves, an "Attack" in Idle plays Strike, which runs out into Ready; the next
    /// "Attack" plays Claw, which runs out into Idle, and so the blows alternate. Walking breaks
    /// the sequence, since Walk leads back to Idle and the next blow from there is Strike again.
    /// </summary>
    static readonly AnimatorController s_slowMoves = Moves(ZombieClips.Shamble, ZombieClips.Die, ZombieClips.DieThrown);
    /// <summary>
    /// Differs from the slow set in the walk clip and two of the deaths. DieForward and the blows
    /// are the same clips for both.
    /// </summary>
    static readonly AnimatorController s_fastMoves = Moves(ZombieClips.Run, ZombieClips.DieNarrow, ZombieClips.DieThrownNarrow);
    /// <summary>
    /// Counts the slow zombies from both Slow and OfRoom, so the three figures rotate across the
    /// two: counts 0, 1, 2 and 3 give figures 0, 1, 2 and 0. Fast has one figure and leaves the
    /// count alone.
    /// </summary>
    static int s_built;

    public static SceneObject Slow() => Build("zombie", PooledObject.EnemyType.Zombie, s_slowFigures[s_built++ % s_slowFigures.Length], s_slowMoves, mass: 30);
    public static SceneObject Fast() => Build("zombie_fast", PooledObject.EnemyType.Zombie_Swift, "figures/zombie-fast", s_fastMoves, mass: 10);

    /// <summary>Stays in its room until somebody comes near.</summary>
    public static SceneObject OfRoom() =>
        Pieces.OfRoom(Build("zombie", PooledObject.EnemyType.Zombie, s_slowFigures[s_built++ % s_slowFigures.Length], s_slowMoves, mass: 30, waits: true));

    /// <summary>
    /// The id and kind are the same for Slow and OfRoom, so those two differ only through waits,
    /// which selects the walk state.
    /// </summary>
    static SceneObject Build(string id, PooledObject.EnemyType kind, string figure, AnimatorController moves, float mass, bool waits = false)
    {
        var movement = new Movement { acceleration = 30, deceleration = 60, yOffset = -4 };
        var (swift, leap) = (new Swift(), new Leap());
        // The centre is half the height, so the box spans 0 to 3.4 upwards and stands on the
        // object's origin. A new height needs a new centre, or the zombie sinks or floats.
        var body = new BoxCollider { Center = new(0, 1.7f, 0), Size = new(1.1f, 3.4f, 1) };
        // Kept disabled, so it does not collide by itself. The attack holds it as its attackBox
        // and strikes when the animation raises "hit".
        var reach = new BoxCollider { Size = new(1.6f, 2, 1), Enabled = false };
        var attack = new MeleeAttack { attackBox = reach, targetLayers = Pieces.Prey };
        // Two separate sensors: spot covers the close surroundings, while jumpSensor is placed
        // ahead of the zombie. Both get their size further down, where they join the children.
        var (spot, jumpSensor) = (new LightWeightSpotRange(), new LightWeightSpotRange());

        var anim = new ZombieAnimatorControllerNew();
        var fade = new DisappearAnimation();
        var sounds = new CharacterSounds
        {
            steps = Sounds.StepOnSand, strike = Sounds.ZombieAttack, hurt = Sounds.BlowOnFlesh, death = Sounds.ZombieDeath, idle = Sounds.ZombieGroan,
        };
        // "hit" is listed twice on purpose, so one moment of the clip both deals the blow and
        // plays its sound. The names must match the events in the clips.
        var animator = new Animator
        {
            Controller = moves,
            Events = { { "hit", attack.AttackWithBoxCast }, { "hit", sounds.Strike }, { "step", sounds.Step }, { "dead", fade.Die } },
        };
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
                { "Wounds", "Normal", "" },
                { "Wounds", "Hurt", "wound-1" },
                { "Wounds", "Badly_Hurt", "wound-1 wound-2" },
            },
        };
        (fade.animator, fade.mainSprites) = (animator, [rig]);
        // It only leaps while it is told to run.
        Pieces.OnSteps(movement, anim.Walk);
        Pieces.OnSteps(movement, anim.Run);

        // Its attackState and idleState stay empty here, because strike and idle need this state,
        // directly or through walk, before they can be made. Both are filled in once idle exists,
        // and that must happen before the mind runs.
        var look = new ZombieSpotState
        {
            stateID = "spot", zombieMovement = movement, zombieSpot = spot, zombieSwift = swift, anim = anim, meleeAttack = attack,
        };
        var strike = new ZombieAttackState { stateID = "attack", spotState = look, anim = anim, meleeAttack = attack, intervalOffset = 0.2f };
        var jump = new ZombieJumpState
        {
            stateID = "jump", attackState = strike, jumpPower = 12, anim = anim, swift = swift, swiftSensor = jumpSensor, spot = spot, attack = attack,
        };
        // Only the ordinary walk receives the jump state. The waiting variant has no link to it,
        // although it does get the jump sensor.
        EnemyMeleeWalk walk = waits
            ? new ZombieWalkDungeonState { stateID = "walk", spotState = look, movement = movement, swift = swift, spot = spot, jumpSpot = jumpSensor, anim = anim }
            : new ZombieWalkState { stateID = "walk", spotState = look, jumpState = jump, movement = movement, swift = swift, spot = spot, jumpSpot = jumpSensor, anim = anim };
        var idle = new ZombieIdleState { stateID = "idle", walkState = walk, spot = spot, swift = swift };
        (look.attackState, look.idleState, jump.idleState) = (strike, idle, idle);
        // Takes whichever walk was chosen. Jump is passed even for a waiting zombie, whose walk
        // has no link to it.
        var mind = Pieces.Mind(idle, walk, jump, look, strike);

        var fire = Pieces.Flames(width: 0.9f);
        // Each burst is used twice: the zombie refers to it in headBlow, sideBlow or armBlow, and
        // a child object places it at the matching height. Both uses must keep the same instance.
        var headPieces = Pieces.Burst("effects/pieces-zombie/piece-1", count: 5, strength: 9);
        var sidePieces = Pieces.Burst("effects/pieces-zombie/piece-3", count: 4, strength: 7);
        var armPieces = Pieces.Burst("effects/pieces-zombie/piece-5", count: 3, strength: 7);
        var zombie = new Zombie
        {
            configID = id,
            enemyType = kind,
            movement = movement,
            attackType = attack,
            poolReturnDelay = 1.8f,
            shootingPriority = new TargetShootingPriority(1),
            FireParticles = fire,
            life = new LifeSwitch { machine = mind, movement = movement, collider = body },
            swift = swift,
            leap = leap,
            mass = new Mass { mass = mass },
            body = rig,
            headBlow = [headPieces],
            sideBlow = [sidePieces],
            armBlow = [armPieces],
        };
        // Death has two listeners, the sound and the zombie's own DeathBehaviour, while a wound
        // has only the sound here.
        zombie.onReceiveDamage.Bind(sounds.Hurt);
        zombie.onDie.Bind(sounds.Die);
        zombie.onDie.Bind(zombie.DeathBehaviour);
        // A zombie from the pool is used again without passing through Build, so whatever changes
        // during its life depends on Reset to be restored.
        zombie.onReturnToPool.Bind(zombie.Reset);

        // Much wider than spot, 30 against 2.8, and not given to any state: it serves the guide.
        // It is made before the object because both the guide and the children need the same
        // instance.
        var sight = Pieces.EnemyRange("Sight", new LightWeightSpotRange(), width: 30, height: 4);
        // The body's own gravity is off because CustomGravity stands beside it, and with both the
        // zombie would be pulled twice. The life and mass are read back from the zombie, so the
        // parts it refers to are the ones attached.
        return new SceneObject("Zombie")
        {
            Layer = CollisionLayers.Enemy,
            Components =
            {
                movement, zombie, body, reach, attack, zombie.life, zombie.mass, swift,
                new Body { UseGravity = false }, new CustomGravity(), leap,
                new SyncAnimationSpeed { targetAnimator = animator }, Pieces.Guide(sight),
            },
            Children =
            {
                Pieces.Figure(rig, animator, movement, shadowWidth: 1.7f, anim, fade, new BlinkAnimaton()),
                Pieces.Voice(sounds),
                new SceneObject("Mind") { Components = { mind, mind.allPossibleStates } },
                Pieces.EnemyRange("Spot", spot, width: 2.8f, height: 3),
                Pieces.EnemyRange("JumpSensor", jumpSensor, width: 4, height: 3, ahead: 2),
                sight,
                new SceneObject("Fire") { Position = new(0, 1.4f, 0), Components = { fire } },
                new SceneObject("Head") { Position = new(0.5f, 2.7f, 0), Components = { headPieces } },
                new SceneObject("Side") { Position = new(0.3f, 1.9f, 0), Components = { sidePieces } },
                new SceneObject("Arm") { Position = new(-0.2f, 2, 0), Components = { armPieces } },
            },
        };
    }

    /// <summary>Blows come by turns from above and from below.</summary>
    static AnimatorController Moves(Clip walk, Clip die, Clip dieThrown) => new()
    {
        Bools = ["Walk", "Run", "HandsUp"],
        Triggers = ["Attack", "Jump", "TakeDamage", "Die", "Die_V2", "DieFly", "StartEmission", "Blink"],
        Floats = ["Speed=1"],
        States =
        {
            AnimatorState.Any.To("Die", "Die").To("DieForward", "Die_V2").To("DieThrown", "DieFly"),
            new AnimatorState("Idle", ZombieClips.Idle).To("Climb", "StartEmission", fade: 0).To("Walk", "Walk").To("Jump", "Jump").To("Strike", "Attack"),
            new AnimatorState("Climb", ZombieClips.ClimbOut).To("Walk", "Walk", fade: 0.3f).To("Strike", "Attack"),
            new AnimatorState("Walk", walk) { PaceBy = "Speed", Drops = ["Attack"] }.To("Jump", "Jump").To("Idle", "!Walk"),
            new AnimatorState("Jump", ZombieClips.Jump) { Speed = 2 }.To("Strike", "Attack").To("Walk", "Walk"),
            new AnimatorState("Strike", ZombieClips.Strike).To("Walk", "Walk", after: 0.75f).Then("Ready"),
            new AnimatorState("Ready", ZombieClips.Idle).To("Walk", "Walk").To("Jump", "Jump").To("Claw", "Attack"),
            new AnimatorState("Claw", ZombieClips.Claw).To("Walk", "Walk", after: 0.75f).Then("Idle"),
            new AnimatorState("Die", die) { IsFinal = true },
            new AnimatorState("DieForward", ZombieClips.DieForward) { IsFinal = true },
            new AnimatorState("DieThrown", dieThrown) { IsFinal = true },
        },
        Layers = [Pieces.Eyes(), Pieces.Wince(ZombieClips.Hurt, "TakeDamage")],
    };
}
