/*
 * Builds the pig that hammers, shovels, gathers, farms and trades, and fights with a pitchfork.
 * Work states come first, since the idle state refers to them; HandToHand follows and lends them
 * its sight; Assemble then joins everything, and the sounds are bound to the finished pig. Hats
 * and tools change in two ways: clips send "wear" events to Wear, while the hammering state in
 * Moves changes the hat when it is entered and left.
 */
namespace Fenholt.Scenes;

/// <summary>Does all kinds of farm work, and fights with a pitchfork.</summary>
public static class WorkerTemplate
{
    /// <summary>
    /// The numbers follow the order of the "Hat" looks in Body. They stand for the hats in
    /// SetWorkerModel and ChangeWorkerModel, so keep both orders the same.
    /// </summary>
    const int Straw = 0, Cap = 1, Kerchief = 2;

    public static SceneObject Build()
    {
        var rig = Body();
        // The controller and the sprite changer work on the same rig, so hat and tool change on
        // one figure.
        var (anim, tools) = (new WorkerAnimationController { workerVariant = rig }, new WorkerSpriteChanger { weaponChanger = rig });
        var wounds = new MultiWoundSpriteHandler();
        var worker = new WorkerObject
        {
            Movement = UnitParts.Legs(),
            animController = anim,
            _wounds = [wounds],
            workerType = DataStrings.Units.villager_worker,
        };
        // Names and events belong together by index: 0 is "HammerHit" and 1 is "ShovelHit". A new
        // kind of blow needs an entry in both lists. Build and clear share this object.
        var blows = new UltimateAnimationEvents { eventNames = ["HammerHit", "ShovelHit"], events = [[], []] };
        var build = new WorkerBuild { stateID = "build", anim = anim, spriteChanger = tools, animEvents = blows };
        var gather = new WorkerGather { stateID = "gather", anim = anim, gatherPower = TroopValues.GatherPower };
        var clear = new WorkerClearTrashState
        {
            stateID = "clear-trash", anim = anim, spriteChanger = tools, animEvents = blows, gatherPower = TroopValues.ShovelPower,
            shovelLengthOffset = 1.5f, gatherInterval = 1.5f,
        };
        var farm = new WorkerFarmState { stateID = "farm", anim = anim, workStrength = TroopValues.FarmStrength };
        var merch = new WorkerMerch { stateID = "merch" };
        // Takes more states of its own than a plain fighter: fleeing, attacking, seeking and
        // attacking in a group are passed in. The idle state gets the work states, which is why
        // those are created first.
        var fight = new HandToHand(
            worker, anim, DamageType.Piercing,
            new WorkerIdle { stateID = "idle", buildState = build, gatherState = gather, clearState = clear, farmState = farm, merchState = merch },
            new WorkerIdleAnimationState { stateID = "pastime" }, new WorkerFleeState { stateID = "flee" }, new WorkerAttackState { stateID = "attack" },
            new WorkerSeekState { stateID = "seek" }, new WorkerAttackInGroupState { stateID = "attack-in-group" })
        {
            Reach = 1.9f,
        };
        // Four states look for work in the widest sense of the fight, one shared range. This must
        // follow the creation of the fight, which owns it.
        gather._greatSpot = clear._greatSpot = farm.spot = merch.spot = fight.Sight;
        var animator = new Animator
        {
            Controller = Moves,
            Events =
            {
                { "hit", fight.Moments.AttackStart },
                { "pastime", anim.StopIdleAnimation },
                { "wear", thing => Wear(anim, tools, thing) },
                { "work", blows.InvokeMethod },
            },
        };
        Pieces.OnSteps(worker.Movement, anim.Walk);

        // Passes the same five work states that idle refers to, and places blows in the scene
        // under "Tools".
        var pig = UnitParts.Assemble(
            DataStrings.Units.villager_worker, worker, rig, animator, anim, UnitParts.Wounds(wounds), fight.Mind(build, gather, clear, farm, merch),
            [.. fight.Parts(), new SceneObject("Tools") { Components = { blows } }]);
        // Assemble has no parameter for the sprite changer. It joins the controller's object here,
        // after Assemble has placed the controller in the figure.
        anim.Object.Add(tools);
        var voice = pig.GetBelow<AudioManager>(includeInactive: true)!;
        blows.events[0]!.Bind(() => voice.PlayAudio(Sounds.Hammer));
        // Index 1 is "ShovelHit", as listed where blows is created; swapping the names there would
        // swap the sounds.
        blows.events[1]!.Bind(() => voice.PlayAudio(Sounds.Shovel));
        return pig.Ranked(TroopValues.VeteransFork).Skilled();
    }

    /// <summary>
    /// Makes a new set of looks for each call, as it must, because UnitParts.Body adds the looks
    /// for dying to the set it is given.
    /// </summary>
    public static Rig Body() => UnitParts.Body("figures/farm-worker", new()
    {
        { "Weapon", "Fork", "" }, { "Weapon", "Shovel", "tool=figures/gear/shovel" }, { "Weapon", "Hammer", "tool=figures/gear/hammer" },
        { "Hat", "Straw", "" }, { "Hat", "Cap", "headgear=figures/gear/iron-cap" }, { "Hat", "Kerchief", "headgear=figures/villager/headgear" },
    });

    /// <summary>
    /// Sorts the name from a "wear" event: two hats go to the controller as numbers, and whatever
    /// else comes is taken for a tool. "Shovel", for example, passes both tests and reaches
    /// ChangeWeapon. A further hat therefore needs its own test before the last branch.
    /// </summary>
    static void Wear(WorkerAnimationController anim, WorkerSpriteChanger tools, string thing)
    {
        if (thing == "Kerchief") anim.SetWorkerModel(Kerchief);
        else if (thing == "Straw") anim.SetWorkerModel(Straw);
        else tools.ChangeWeapon(thing);
    }

    /// <summary>
    /// Entering Hammer puts on the cap and leaving it, by "Walk" or the end of "Build", puts on the
    /// straw hat, whatever was worn before. Dig is the pause on the shovel; "ShovelSwing" and
    /// "ShovelSwing2" start the real strokes, Throw and ThrowFar, which return to Dig, so
    /// "ClearTrash" ends the work only from there. In Rake, "Stroke" selects the clip by its place:
    /// 0 for Rake, 1 for RakeNear.
    /// </summary>
    public static readonly AnimatorController Moves = new()
    {
        Bools = ["Walk", "Build", "PickUp", "ClearTrash", "GatherTree", "Farm", "LoopAttack"],
        Triggers =
        [
            "Attack", "Sit", "StandUp", "TakeDamage", .. UnitParts.Deaths, "Fork", "Shovel", "Hammer", "ChangeHat_Farming",
            "ChangeHat_Default", "ShovelSwing", "ShovelSwing2", "Rest1", "Rest2", "Rest3",
        ],
        Ints = ["IdleNumber=-1"],
        Floats = ["Beat", "Speed=1", "AttackSpeed=1", "AttackOffset", "Stroke"],
        States =
        {
            UnitParts.Dies(),
            new AnimatorState("Idle", PigClips.Idle) { StartBy = "Beat" }
                .To("Run", "Walk")
                .To("Stab", "LoopAttack")
                .To("Stab", "Attack")
                .To("Hammer", "Build")
                .To("PickUp", "PickUp")
                .To("Dig", "ClearTrash")
                .To("ShakeTree", "GatherTree")
                .To("Rake", "Farm")
                .To("Sit", "Sit", fade: 0.3f)
                .To("LookAround", "IdleNumber = 0")
                .To("Scratch", "IdleNumber = 1")
                .To("LookAround", "Rest1")
                .To("Scratch", "Rest2")
                .To("Stretch", "Rest3"),
            UnitParts.Runs("Walk"),
            new AnimatorState("Stab", PigClips.Stab) { SpeedBy = "AttackSpeed", StartBy = "AttackOffset" }.To("Run", "Walk", after: 0.6f).Then("Idle"),
            UnitParts.Hammers()
                .With(static () => new ChangeWorkerModel(Cap, onEnter: true))
                .With(static () => new ChangeWorkerModel(Straw, onExit: true))
                .To("Run", "Walk")
                .To("Idle", "!Build"),
            new AnimatorState("PickUp", PigClips.PickUp).To("Run", "Walk").To("Idle", "!PickUp"),
            new AnimatorState("Dig", PigClips.LeanOnShovel)
                .To("Run", "Walk")
                .To("Idle", "!ClearTrash")
                .To("Throw", "ShovelSwing")
                .To("ThrowFar", "ShovelSwing2"),
            new AnimatorState("Throw", PigClips.Dig).To("Run", "Walk").Then("Dig"),
            new AnimatorState("ThrowFar", PigClips.DigFar).To("Run", "Walk").Then("Dig"),
            new AnimatorState("ShakeTree", FarmClips.ShakeTree).To("Run", "Walk").To("Idle", "!GatherTree"),
            UnitParts.Varied("Rake", FarmClips.Rake, FarmClips.RakeNear).To("Run", "Walk").To("Idle", "!Farm"),
            new AnimatorState("Sit", PigClips.Sit).To("Run", "Walk").To("Stab", "LoopAttack").To("Stab", "Attack").To("Idle", "StandUp", fade: 0.3f),
            UnitParts.Pastime(PigClips.LookAround, "Walk", "LoopAttack", "Build"), UnitParts.Pastime(PigClips.Scratch, "Walk", "LoopAttack", "Build"),
            UnitParts.Pastime(PigClips.Stretch, "Walk", "LoopAttack", "Build"),
            UnitParts.Fallen(),
        },
        Layers =
        [
            new AnimatorLayer("Hand")
            {
                // Holds only waits. The trigger "Shovel", for example, plays the change of tool
                // and returns here, apart from the body's layer, so the legs need not stop for it.
                new AnimatorState("Holds").To("ToFork", "Fork").To("ToShovel", "Shovel").To("ToHammer", "Hammer"),
                new AnimatorState("ToFork", PigClips.ChangeTool("Fork")).Then("Holds"),
                new AnimatorState("ToShovel", PigClips.ChangeTool("Shovel")).Then("Holds"),
                new AnimatorState("ToHammer", PigClips.ChangeTool("Hammer")).Then("Holds"),
            },
            new AnimatorLayer("Head")
            {
                new AnimatorState("Wears").To("ToKerchief", "ChangeHat_Farming").To("ToStraw", "ChangeHat_Default"),
                new AnimatorState("ToKerchief", PigClips.ChangeHeadgear("Kerchief")).Then("Wears"),
                new AnimatorState("ToStraw", PigClips.ChangeHeadgear("Straw")).Then("Wears"),
            },
            Pieces.Wince(PigClips.Hurt, "TakeDamage"),
        ],
    };
}
