/*
 * Builds the pig that fights with a staff. Build makes the parts, links them and has
 * UnitParts.Assemble join them into one scene object. The kill state is reached from the idle
 * state and is also handed to fight.Mind with the other states. Clips steer the game through
 * animator events: "hit" starts the attack, "banish" plays light and sound. The collider and the
 * voice can be fetched only from the assembled pig, so their links come last.
 */
namespace Fenholt.Scenes;

/// <summary>Fights with a staff and banishes vampires.</summary>
public static class MonkTemplate
{
    public static SceneObject Build()
    {
        var rig = UnitParts.Body("figures/monk", []);
        var anim = new MonkAnimationController();
        var wounds = new WoundSpriteHandler();
        var monk = new Monk { Movement = UnitParts.Legs(), anim = anim, _wounds = [wounds] };
        var kill = new MonkKillState { stateID = "kill-vampire", monkAnimator = anim };
        var fight = new HandToHand(
            monk, anim, DamageType.Holy, new MonkIdleState { stateID = "idle", killState = kill }, new MonkIdleAnimationState { stateID = "pastime" });
        // The "banish" handler and the scene object below share this one instance. It does not
        // play at once, so it stays dark until that event.
        var light = Light();
        var animator = new Animator
        {
            Controller = s_moves,
            Events = { { "hit", fight.Moments.AttackStart }, { "pastime", anim.StopIdleAnimation }, { "banish", () => light.Play() } },
        };
        Pieces.OnSteps(monk.Movement, anim.Walk);

        var pig = UnitParts.Assemble(
            DataStrings.Units.Monk, monk, rig, animator, anim, UnitParts.Wounds(wounds), fight.Mind(kill),
            [.. fight.Parts(), new SceneObject("Light") { Position = new(1.2f, 0.3f, 0), Components = { light } }]);
        // Assemble creates the collider, but the idle state and the mind need the kill state
        // before that, so this link is filled in late.
        kill.monkCollider = pig.Require<Collider>();
        var voice = pig.GetBelow<AudioManager>(includeInactive: true)!;
        animator.Events.Add("bell", () => voice.PlayAudio(Sounds.Bell));
        // Joins the handler that plays the light under the same name. It could not be listed
        // there, because the voice is found only in the assembled pig.
        animator.Events.Add("banish", () => voice.PlayAudio(Sounds.Banish));
        return pig.Ranked(TroopValues.VeteransStaff).Skilled();
    }

    /// <summary>Rises where the staff has hit the ground.</summary>
    static ParticleSystem Light() => new()
    {
        Picture = "effects/particles/star", Layer = SortingLayer.Units, Order = 3, PlaysAtOnce = false, Loops = false, Duration = 0.8f,
        Rate = 30, Burst = 14, Life = (0.7f, 1.4f), Size = (0.2f, 0.5f), Growth = new() { (0, 0.4), (0.3, 1), (1, 0) },
        Speed = (0.5f, 3), Direction = (60, 120), Area = new(3, 0.3f), Pull = new(0, 2), Spin = (-120, 120), Lit = 0, Additive = 0.5f,
        StartColor = Color.Hex("#ffe9a0"),
    };

    /// <summary>
    /// "Attack" leads from Idle to Strike, another "Attack" at the end of Strike leads to Sweep,
    /// and Sweep returns to Idle. IdleNumber starts at -1, which matches neither 0 (Pray) nor 1
    /// (LookAround), so no pastime starts until it is set.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk", "LoopAttack"],
        Triggers = ["Attack", "KillVampire", "Sit", "StandUp", "TakeDamage", .. UnitParts.Deaths],
        Ints = ["IdleNumber=-1"],
        Floats = ["Beat", "Speed=1", "AttackSpeed=1", "AttackOffset"],
        States =
        {
            UnitParts.Dies(),
            new AnimatorState("Idle", PigClips.Idle) { StartBy = "Beat" }.To("Banish", "KillVampire", fade: 0.25f).To("Run", "Walk").To("Strike", "Attack")
                .To("Sit", "Sit", fade: 0.3f).To("Pray", "IdleNumber = 0").To("LookAround", "IdleNumber = 1"),
            UnitParts.Runs("Walk"),
            new AnimatorState("Strike", PigClips.Chop) { SpeedBy = "AttackSpeed" }.To("Run", "Walk", after: 0.6f).To("Sweep", "Attack", after: 1).Then("Idle"),
            new AnimatorState("Sweep", PigClips.Slash) { SpeedBy = "AttackSpeed" }.To("Run", "Walk", after: 0.6f).Then("Idle"),
            new AnimatorState("Banish", MonkClips.Banish).Then("Idle"),
            new AnimatorState("Sit", PigClips.Sit).To("Run", "Walk").To("Strike", "Attack").To("Idle", "StandUp", fade: 0.3f),
            UnitParts.Pastime(MonkClips.Pray, "Walk", "Attack"), UnitParts.Pastime(PigClips.LookAround, "Walk", "Attack"),
            UnitParts.Fallen(),
        },
        Layers = [Pieces.Wince(PigClips.Hurt, "TakeDamage")],
    };
}
