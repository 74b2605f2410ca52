/*
 * Assembles the settlement's worker, who builds, gathers, clears trash, farms and fights with a
 * fork. Build first creates the work states, then passes them to the idle state inside HandToHand,
 * which supplies the weapon, ranges and remaining states. Animation events lead back into this
 * code: they strike, change the tool or report a blow of hammer or shovel. Sounds and the tool
 * changer are attached last, because they need the assembled object. The static s_moves describes
 * the animations and is shared by all workers.
 */
namespace Fenholt.Scenes;

/// <summary>A straw hat over whatever there is to do, and a pitchfork for whoever disturbs it.</summary>
public static class WorkerTemplate
{
    public static SceneObject Build()
    {
        // Fork, Shovel and Hammer are also the names of the triggers and tool clips in s_moves.
        // Rename them together.
        var rig = UnitParts.Body("figures/farm-worker", new()
        {
            { "Weapon", "Fork", "" }, { "Weapon", "Shovel", "tool=figures/gear/shovel" }, { "Weapon", "Hammer", "tool=figures/gear/hammer" },
        });
        var (anim, tools) = (new WorkerAnimationController(), new WorkerSpriteChanger { weaponChanger = rig });
        // The same handler goes to the worker and to UnitParts.Wounds below, so that damage and
        // display use one object.
        var wounds = new MultiWoundSpriteHandler();
        var worker = new WorkerObject { movement = UnitParts.Legs(), animController = anim, _wounds = [wounds], _workerType = DataStrings.Units.villager_worker };
        // The two lists belong together by index: 0 is the hammer, 1 the shovel. The event lists
        // start empty and are filled at the end of Build, once there is a voice.
        var blows = new UltimateAnimationEvents { eventNames = ["HammerHit", "ShovelHit"], events = [[], []] };
        // Shares the tool changer and the blow events with the clear-trash state, so both kinds of
        // work use the same hand and the same hit signals.
        var build = new WorkerBuild { stateID = "build", anim = anim, spriteChanger = tools, animEvents = blows };
        var gather = new WorkerGather { stateID = "gather", anim = anim, gatherPower = TroopValues.GatherPower };
        var clear = new WorkerClearTrashState
        {
            stateID = "clear-trash", anim = anim, spriteChanger = tools, animEvents = blows, gatherPower = TroopValues.ShovelPower, shovelLengthOffset = 1.5f,
        };
        var farm = new WorkerFarmState { stateID = "farm", anim = anim, workStrength = TroopValues.FarmStrength };
        // Replaces each optional state with the worker's own version. The work states must exist
        // by now because the idle state takes them here; their links back to it follow in
        // fight.Mind.
        var fight = new HandToHand(
            worker, anim, DamageType.Piercing, new WorkerIdle { stateID = "idle", buildState = build, gatherState = gather, clearState = clear, farmState = farm },
            new WorkerFleeState { stateID = "flee" }, new WorkerAttackState { stateID = "attack" }, new WorkerSeekState { stateID = "seek" },
            new WorkerAttackInGroupState { stateID = "attack-in-group" }, new WorkerIdleAnimationState { stateID = "pastime" }) { Reach = 1.9f };
        (gather._greatSpot, clear._greatSpot, farm.spot) = (fight.Sight, fight.Sight, fight.Sight);
        // The keys are event names raised by the clips. "hit" deals the melee blow, while "work"
        // goes to the hammer and shovel events.
        var animator = new Animator
        {
            Controller = s_moves,
            Events =
            {
                { "hit", fight.Weapon.AttackWithBoxCast },
                { "pastime", anim.StopIdleAnimation },
                { "wear", tools.ChangeWeapon },
                { "work", blows.InvokeMethod },
            },
        };
        Pieces.OnSteps(worker.movement, anim.Walk);

        var pig = UnitParts.Assemble(
            DataStrings.Units.villager_worker, worker, rig, animator, anim, UnitParts.Wounds(wounds), fight.Mind(build, gather, clear, farm),
            [.. fight.Parts(), new SceneObject("Tools") { Components = { blows } }]);
        // Only after Assemble does the controller belong to an object that the tool changer can be
        // added to.
        anim.Object.Add(tools);
        // The search includes inactive children, as the voice may not be active yet. The assembled
        // unit must contain one, since both handlers below rely on it.
        var voice = pig.GetBelow<AudioManager>(includeInactive: true)!;
        blows.events[0]!.Bind(() => voice.PlayAudio(Sounds.Hammer));
        blows.events[1]!.Bind(() => voice.PlayAudio(Sounds.Shovel));
        return pig.Ranked(TroopValues.VeteransFork).Skilled();
    }

    /// <summary>
    /// Idle is the hub: a work flag leads out of it, and clearing the flag leads back. With Build
    /// set, Idle goes to Hammer; without it, Hammer returns to Idle, or goes to Run if Walk is set.
    /// IdleNumber starts at -1 so that neither pastime, 0 or 1, begins by itself.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk", "Build", "PickUp", "ClearTrash", "GatherTree", "Farm", "LoopAttack"],
        Triggers = ["Attack", "Sit", "StandUp", "TakeDamage", .. UnitParts.Deaths, "Fork", "Shovel", "Hammer"],
        Ints = ["IdleNumber=-1"],
        Floats = ["Beat", "Speed=1", "AttackSpeed=1", "AttackOffset"],
        States =
        {
            UnitParts.Dies(),
            new AnimatorState("Idle", PigClips.Idle) { StartBy = "Beat" }.To("Run", "Walk").To("Stab", "LoopAttack").To("Stab", "Attack").To("Hammer", "Build").To("PickUp", "PickUp").To("Dig", "ClearTrash")
                .To("ShakeTree", "GatherTree").To("Rake", "Farm")
                .To("Sit", "Sit", fade: 0.3f).To("LookAround", "IdleNumber = 0").To("Scratch", "IdleNumber = 1"),
            new AnimatorState("Run", PigClips.Run) { PaceBy = "Speed", StartBy = "Beat", Drops = ["StandUp"] }.To("Idle", "!Walk"),
            new AnimatorState("Stab", PigClips.Stab) { SpeedBy = "AttackSpeed", StartBy = "AttackOffset" }.To("Run", "Walk", after: 0.6f).Then("Idle"),
            new AnimatorState("Hammer", PigClips.Hammer).To("Run", "Walk").To("Idle", "!Build"),
            new AnimatorState("PickUp", PigClips.PickUp).To("Run", "Walk").To("Idle", "!PickUp"),
            new AnimatorState("Dig", PigClips.Dig).To("Run", "Walk").To("Idle", "!ClearTrash"),
            new AnimatorState("ShakeTree", FarmClips.ShakeTree).To("Run", "Walk").To("Idle", "!GatherTree"),
            new AnimatorState("Rake", FarmClips.Rake).To("Run", "Walk").To("Idle", "!Farm"),
            new AnimatorState("Sit", PigClips.Sit).To("Run", "Walk").To("Stab", "LoopAttack").To("Stab", "Attack").To("Idle", "StandUp", fade: 0.3f),
            UnitParts.Pastime(PigClips.LookAround, "Walk", "LoopAttack", "Build"), UnitParts.Pastime(PigClips.Scratch, "Walk", "LoopAttack", "Build"),
            UnitParts.Dead(PigClips.Die), UnitParts.Dead(PigClips.DieForward), UnitParts.Dead(PigClips.DieThrown),
        },
        Layers =
        [
            new AnimatorLayer("Hand")
            {
                // Tool changes have their own layer, so they do not take the body out of its
                // current state. Each change returns to Holds, the only state here that responds
                // to the three triggers.
                new AnimatorState("Holds").To("ToFork", "Fork").To("ToShovel", "Shovel").To("ToHammer", "Hammer"),
                new AnimatorState("ToFork", PigClips.ChangeTool("Fork")).Then("Holds"),
                new AnimatorState("ToShovel", PigClips.ChangeTool("Shovel")).Then("Holds"),
                new AnimatorState("ToHammer", PigClips.ChangeTool("Hammer")).Then("Holds"),
            },
            Pieces.Wince(PigClips.Hurt, "TakeDamage"),
        ],
    };
}
