/*
 * Builds the pig that hammers, gathers, clears graves and fights with an axe, and can put it in
 * chains. Build creates the work states first, because the idle state refers to them, then
 * HandToHand, whose ranges some of them use, and last the assembled pig with its voice. Clips act
 * on the game through animator events: "work" reaches the states through a shared
 * UltimateAnimationEvents, and "wear" goes through Wear to the animation controller. Chain alters
 * a finished pig so that it waits in another state.
 */
namespace Fenholt.Scenes;

/// <summary>The first workers of the settlement. They build with a hammer, and fight with an axe and a helmet.</summary>
public static class WoodcutterTemplate
{
    public static SceneObject Build()
    {
        // An empty change means the figure as drawn: pants, bare head and axe. Wear has a case for
        // six of these looks; Chained and None have none and must be set in another way.
        var rig = UnitParts.Body("figures/woodcutter", new()
        {
            { "Clothes", "Pants", "" }, { "Clothes", "Robe", "clothes=figures/pig/clothes -sleeve-front -sleeve-back" },
            { "Clothes", "Chained", "clothes=figures/prisoner/clothes sleeve-front=figures/prisoner/sleeve-front -sleeve-back" },
            { "Headgear", "Bare", "" }, { "Headgear", "Helmet", "headgear=figures/gear/iron-cap" },
            { "Tool", "Axe", "" }, { "Tool", "Hammer", "tool=figures/gear/hammer" }, { "Tool", "None", "-tool" },
        });
        // The figure is drawn with the axe, so without this he would not start with the hammer in
        // his hand.
        rig.SetLook("Tool", "Hammer");
        var anim = new WoodCutterAnimationController { rig = rig, _changeClotherPool = Sounds.Clothes };
        var wounds = new MultiWoundSpriteHandler();
        var woodcutter = new WoodCutterObject
        {
            Movement = UnitParts.Legs(), _animController = anim, _wounds = [wounds], workerType = DataStrings.Units.woodcutter,
        };
        // Names and events belong together by index: events[0] is for "HammerHit". Build, repair
        // and bury share this object, so a blow in the animation can reach whichever of them
        // listens.
        var blows = new UltimateAnimationEvents { eventNames = ["HammerHit"], events = [[]] };
        var build = new WoodCutterBuildState { stateID = "build", anim = anim, animEvents = blows };
        var repair = new WoodCutterRepairState { stateID = "repair", anim = anim, animEvents = blows, hitVFXPool = Templates.Chips };
        var dust = Dust();
        // The state gets the same dust that is placed in the scene below, so it controls the
        // particles that are seen.
        var gather = new WoodCutterGatherState { stateID = "gather", anim = anim, gatherPower = TroopValues.GatherPower, gatherParticle = dust };
        var bury = new WoodCutterClearBuryState { stateID = "clear-bury", anim = anim, animEvents = blows, gatherPower = TroopValues.GravePower };
        var work = new WoodCutterWorkInBaseState { stateID = "work-in-base" };
        // Stands between two steps that need each other: the idle state in its arguments needs the
        // finished work states, while repair and gather get their ranges from the finished fight,
        // just below.
        var fight = new HandToHand(
            woodcutter, anim, DamageType.Chopping,
            new WoodCutterIdleState
            {
                stateID = "idle", anim = anim,
                buildState = build, repairState = repair, gatherState = gather, buryState = bury, workState = work,
            },
            new WoodCutterIdleAnimationState { stateID = "pastime" }, strike: new WorkerAttackState { stateID = "attack" },
            seek: new WoodCutterSeekState { stateID = "seek" }, brawl: new WoodCutterAttackInGroupState { stateID = "attack-in-group" });
        (repair.greatSpot, repair.spot, gather._greatSpot) = (fight.Sight, fight.Near, fight.Sight);
        var animator = new Animator
        {
            Controller = s_moves,
            Events =
            {
                { "hit", fight.Moments.AttackStart },
                { "pastime", anim.StopIdleAnimation },
                { "wear", thing => Wear(anim, thing) },
                { "work", blows.InvokeMethod },
            },
        };
        Pieces.OnSteps(woodcutter.Movement, anim.Walk);

        // The five work states go to fight.Mind as well as to the idle state, so that they become
        // part of the pig's mind.
        var pig = UnitParts.Assemble(
            DataStrings.Units.woodcutter, woodcutter, rig, animator, anim, UnitParts.Wounds(wounds), fight.Mind(build, repair, gather, bury, work),
            [
                .. fight.Parts(),
                new SceneObject("Hammer") { Components = { blows } },
                new SceneObject("Dust") { Position = new(0.9f, 0.2f, 0), Components = { dust } },
            ]);
        // The controller was created before there was a voice, so it receives its audio manager
        // here, and the hammer sound uses the same one.
        var voice = anim._changeClothesAudioManager = pig.GetBelow<AudioManager>(includeInactive: true)!;
        blows.events[0]!.Bind(() => voice.PlayAudio(Sounds.Hammer));
        return pig.Ranked(TroopValues.VeteransAxe).Skilled();
    }

    /// <summary>Keeps a woodcutter in chains until he is freed.</summary>
    public static T Chain<T>(SceneObject pig, T chains, ChainedState waits) where T : ChainedWoodcutter
    {
        // The pig must be fully built: Chain needs its unit, its LifeSwitch, and through that its
        // collider and mind.
        var unit = pig.Require<WoodCutterObject>();
        var life = pig.Require<LifeSwitch>();
        (chains.mainWoodCutterBehaviour, chains.anim, chains.mainCollider) = (unit, unit._animController, life.collider);
        (chains.audioMag, chains.chainDrop) = (pig.GetBelow<AudioManager>(includeInactive: true)!, Sounds.Chain);
        // Switches off the normal behaviour and the collider. Both were handed to the chains
        // above, which therefore have what is needed to switch them on again.
        unit.Enabled = life.collider.Enabled = false;
        (waits.woodCutter, waits.idleState) = (chains, life.machine.CurrentState!);
        // Must come after the line above has stored the current state as waits.idleState; the
        // other way round, waits would lead back to itself.
        life.machine.CurrentState = waits;
        life.machine.allPossibleStates = [.. life.machine.allPossibleStates, waits];
        // Assemble put only the states known at that time on the mind's object, so a state that is
        // added later has to be placed there by hand, besides being listed.
        life.machine.Object.Add(waits);
        return pig.Add(chains);
    }

    /// <summary>Dust above a heap while a pig searches it.</summary>
    static ParticleSystem Dust()
    {
        // The cloud is turned into a steady stream: with a rate of 6 and lives of 0.5 to 1, about
        // 3 to 6 specks are in the air at once (6 × 0.5 and 6 × 1).
        var dust = DustTemplates.Cloud(0, (0.5f, 1), new(1, 0.2f));
        (dust.Rate, dust.Loops, dust.Life) = (6, true, (0.5f, 1));
        return dust;
    }

    /// <summary>Wood chips that fly at each blow.</summary>
    public static SceneObject Chips()
    {
        // The count is 0, so this fixes the picture and the strength of the chips but not their
        // number.
        var chips = Pieces.Burst("effects/particles/chip", count: 0, strength: 6);
        return new SceneObject("Chips") { Components = { chips } };
    }

    /// <summary>
    /// While "LoopAttack" holds, Chop and Slash follow each other in turn; a single "Attack" gives
    /// one Chop and then Idle. "Slave" leads to Droop, from which "Walk" gives the tired Trudge
    /// instead of Run, and clearing "Slave" leads back to Idle from both. Clothes and weapons have
    /// layers of their own, so he can change them during the movements of the body.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk", "Build", "Gather", "LoopAttack", "Slave", "WaitForRescue"],
        Triggers =
        [
            "Attack", "Sit", "StandUp", "TakeDamage", .. UnitParts.Deaths,
            "WearPants", "WearRobe", "EquipHelmet", "RemoveHelmet", "EquipAxe", "EquipHammer",
        ],
        Ints = ["IdleNumber=-1"],
        Floats = ["Beat", "Speed=1", "AttackSpeed=1", "AttackOffset", "Stroke"],
        States =
        {
            UnitParts.Dies(),
            new AnimatorState("Idle", PigClips.Idle) { StartBy = "Beat" }
                .To("Run", "Walk")
                .To("Chop", "LoopAttack")
                .To("Chop", "Attack")
                .To("Hammer", "Build")
                .To("PickUp", "Gather")
                .To("Sit", "Sit", fade: 0.3f)
                .To("LookAround", "IdleNumber = 0")
                .To("Scratch", "IdleNumber = 1")
                .To("Droop", "Slave")
                .To("Cower", "WaitForRescue"),
            new AnimatorState("Droop", PigClips.Droop)
                .To("Trudge", "Walk")
                .To("Idle", "!Slave")
                .To("LookAround", "IdleNumber = 0")
                .To("Scratch", "IdleNumber = 1"),
            new AnimatorState("Trudge", PigClips.TiredWalk) { PaceBy = "Speed" }.To("Droop", "!Walk").To("Idle", "!Slave"),
            new AnimatorState("Cower", PigClips.Sit).To("Idle", "!WaitForRescue"),
            UnitParts.Pastime(PigClips.LookAround, "Walk", "LoopAttack", "Build"), UnitParts.Pastime(PigClips.Scratch, "Walk", "LoopAttack", "Build"),
            UnitParts.Runs("Walk"),
            new AnimatorState("Chop", PigClips.Chop) { SpeedBy = "AttackSpeed", StartBy = "AttackOffset" }
                .To("Run", "Walk", after: 0.6f)
                .To("Slash", "LoopAttack", after: 1)
                .Then("Idle"),
            new AnimatorState("Slash", PigClips.Slash) { SpeedBy = "AttackSpeed" }
                .To("Run", "Walk", after: 0.6f)
                .To("Chop", "LoopAttack", after: 1)
                .Then("Idle"),
            UnitParts.Hammers().To("Run", "Walk").To("Idle", "!Build"),
            new AnimatorState("PickUp", PigClips.PickUp).To("Run", "Walk").To("Idle", "!Gather"),
            new AnimatorState("Sit", PigClips.Sit).To("Run", "Walk").To("Chop", "LoopAttack").To("Chop", "Attack").To("Idle", "StandUp", fade: 0.3f),
            UnitParts.Fallen(),
        },
        Layers =
        [
            new AnimatorLayer("Clothes")
            {
                // Dressed has no clip and only waits. A trigger such as "EquipHelmet" starts the
                // clip for that piece, after which the layer returns here, ready for the next
                // change.
                new AnimatorState("Dressed").To("Helmet", "EquipHelmet").To("Bare", "RemoveHelmet").To("Pants", "WearPants").To("Robe", "WearRobe"),
                new AnimatorState("Helmet", PigClips.ChangeHeadgear("Helmet")).Then("Dressed"),
                new AnimatorState("Bare", PigClips.ChangeHeadgear("Bare")).Then("Dressed"),
                new AnimatorState("Pants", PigClips.ChangeClothes("Pants")).Then("Dressed"),
                new AnimatorState("Robe", PigClips.ChangeClothes("Robe")).Then("Dressed"),
            },
            new AnimatorLayer("Weapons")
            {
                new AnimatorState("Armed").To("Axe", "EquipAxe").To("Hammer", "EquipHammer"),
                new AnimatorState("Axe", PigClips.ChangeTool("Axe")).Then("Armed"),
                new AnimatorState("Hammer", PigClips.ChangeTool("Hammer")).Then("Armed"),
            },
            Pieces.Wince(PigClips.Hurt, "TakeDamage"),
        ],
    };

    /// <summary>
    /// Turns the name that comes with a "wear" event into a call on the controller. The names are
    /// those of the looks in Build, so a new piece of clothing needs a look there, a state in
    /// s_moves and a case here.
    /// </summary>
    static void Wear(WoodCutterAnimationController anim, string thing)
    {
        // The comparison is exact, including upper and lower case, and an unknown name does
        // nothing.
        switch (thing)
        {
            case "Helmet": anim.EquipHelmet(); break;
            // "Bare" is the look without headgear, so it removes the helmet instead of putting
            // something on.
            case "Bare": anim.RemoveHelmet(); break;
            case "Pants": anim.EquipPants(); break;
            case "Robe": anim.EquipRobe(); break;
            case "Axe": anim.EquipAxe(); break;
            case "Hammer": anim.EquipHammer(); break;
        }
    }
}
