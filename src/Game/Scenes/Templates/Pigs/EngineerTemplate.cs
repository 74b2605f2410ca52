/*
 * Builds the engineer, a hand-to-hand fighter who has two more states in his mind, one for
 * building and one for breaking crypt doors. HandToHand provides the ordinary fighting states and
 * parts, and the idle state holds links to both kinds of work. Work strokes travel from the
 * animator's work event into a relay, whose two events lead to the hammer sound and to the door
 * state. The relay gets its handlers last, because the sound needs an audio manager that is found
 * in the assembled pig.
 */
namespace Fenholt.Scenes;

/// <summary>Builds faster and breaks the doors of crypts. Pigs cannot learn this trade.</summary>
public static class EngineerTemplate
{
    public static SceneObject Build()
    {
        var rig = UnitParts.Body("figures/engineer", []);
        var anim = new EngineerAnimationController();
        var wounds = new WoundSpriteHandler();
        var engineer = new EngineerObject { Movement = UnitParts.Legs(), _animationController = anim, _wounds = [wounds], _buildingSpeedCoef = 1.5f };
        // The two lists run in parallel: index 0 is HammerHit and index 1 is Hit. A new name needs
        // its own empty entry at the same index, and a handler bound at the end of Build.
        var blows = new UltimateAnimationEvents { eventNames = ["HammerHit", "Hit"], events = [[], []] };
        var build = new EngineerBuildState { stateID = "build", anim = anim, animEvents = blows };
        var door = new EngineerCryptDoorBreakState { stateID = "crypt-door", anim = anim, doorhitsfx = Sounds.BlowOnIron, doorbreaksfx = Sounds.Collapse };
        var fight = new HandToHand(
            engineer, anim, DamageType.Crushing, new EngineerIdleState { stateID = "idle", buildState = build, cryptState = door },
            new EngineerIdleAnimationState { stateID = "pastime" });
        // Set afterwards because of a circle: the fight needs the door state through its idle
        // state, while the door state needs the near range that the fight creates.
        door.spot = fight.Near;
        var animator = new Animator
        {
            Controller = s_moves, Events = { { "hit", fight.Moments.AttackStart }, { "pastime", anim.StopIdleAnimation }, { "work", blows.InvokeMethod } },
        };
        Pieces.OnSteps(engineer.Movement, anim.Walk);

        var pig = UnitParts.Assemble(
            DataStrings.Units.Engineer, engineer, rig, animator, anim, UnitParts.Wounds(wounds), fight.Mind(build, door),
            [.. fight.Parts(), new SceneObject("Wrench") { Components = { blows } }]);
        // The door state and the hammer sound share this one audio manager. The search includes
        // inactive objects, and it must find one: a null would pass here and fail only at the
        // first hammer blow.
        var voice = door.audioManager = pig.GetBelow<AudioManager>(includeInactive: true)!;
        blows.events[0]!.Bind(() => voice.PlayAudio(Sounds.Hammer));
        blows.events[1]!.Bind(door.Hit);
        return pig;
    }

    /// <summary>
    /// Build and DestroyWall are flags, so Tighten and Batter last until the flag falls or he
    /// walks. Attack is a trigger, and its Strike returns to Idle when the clip ends; walking can
    /// cut it short only after 0.6, so the blow is not lost at its start.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk", "Build", "DestroyWall", "LoopAttack"],
        Triggers = ["Attack", "Sit", "StandUp", "TakeDamage", .. UnitParts.Deaths],
        Ints = ["IdleNumber=-1"],
        Floats = ["Beat", "Speed=1", "AttackSpeed=1", "AttackOffset"],
        States =
        {
            UnitParts.Dies(),
            new AnimatorState("Idle", PigClips.Idle) { StartBy = "Beat" }
                .To("Run", "Walk")
                .To("Strike", "Attack")
                .To("Tighten", "Build")
                .To("Batter", "DestroyWall")
                .To("Sit", "Sit", fade: 0.3f)
                .To("LookAround", "IdleNumber = 0")
                .To("Scratch", "IdleNumber = 1"),
            UnitParts.Runs("Walk"),
            new AnimatorState("Strike", PigClips.Slash) { SpeedBy = "AttackSpeed" }.To("Run", "Walk", after: 0.6f).Then("Idle"),
            new AnimatorState("Tighten", EngineerClips.Tighten).To("Run", "Walk").To("Idle", "!Build"),
            new AnimatorState("Batter", EngineerClips.Batter).To("Run", "Walk").To("Idle", "!DestroyWall"),
            new AnimatorState("Sit", PigClips.Sit).To("Run", "Walk").To("Strike", "Attack").To("Idle", "StandUp", fade: 0.3f),
            UnitParts.Pastime(PigClips.LookAround, "Walk", "Attack", "Build"), UnitParts.Pastime(PigClips.Scratch, "Walk", "Attack", "Build"),
            UnitParts.Fallen(),
        },
        Layers = [Pieces.Wince(PigClips.Hurt, "TakeDamage")],
    };
}
