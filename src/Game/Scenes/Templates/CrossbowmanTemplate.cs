namespace Fenholt.Scenes;

/// <summary>Takes his time, and makes a hole in whatever stands before him.</summary>
public static class CrossbowmanTemplate
{
    public static SceneObject Build()
    {
        var rig = UnitParts.Body("figures/crossbowman", []);
        var anim = new CrossBowManAnimationControllerNew();
        var wounds = new WoundSpriteHandler();
        var crossbowman = new CrossBowMan { movement = UnitParts.Legs(), anim = anim, _wounds = [wounds] };
        var marksman = new Marksman(
            crossbowman,
            anim,
            Quivers.Bolts,
            force: 34,
            new CrossBowManIdleState { stateID = "idle" },
            new CrossBowManIdleAnimationState { stateID = "pastime" });
        var shot = new CharacterSounds { strike = Sounds.CrossbowShot };
        var animator = new Animator
        {
            Controller = Moves, Events = { { "release", marksman.Moments.OnShootAnimationTrigger }, { "pastime", anim.StopIdleAnimation } },
        };
        Pieces.OnSteps(crossbowman.movement, anim.Walk);
        return UnitParts.Assemble(
            DataStrings.Units.CrossbowMan,
            crossbowman,
            rig,
            animator,
            anim,
            UnitParts.Wounds(wounds),
            marksman.Mind,
            marksman.Parts(shot)).Ranked(TroopValues.VeteransBolt);
    }

    public static readonly AnimatorController Moves = new()
    {
        Bools = ["Walk", "Aim"],
        Triggers = ["Shoot", "StopShoot", "Sit", "StandUp", "TakeDamage", .. UnitParts.Deaths],
        Ints = ["IdleNumber=-1"],
        Floats = ["Beat", "Speed=1", "ReloadSpeed=1"],
        States =
        {
            UnitParts.Dies(),
            new AnimatorState("Idle", PigClips.Idle) { StartBy = "Beat" }.To("Run", "Walk").To("Sit", "Sit", fade: 0.3f)
                .To("LookAround", "IdleNumber = 0").To("Scratch", "IdleNumber = 1"),
            new AnimatorState("Run", PigClips.Run) { PaceBy = "Speed", StartBy = "Beat", Drops = ["StandUp"] }.To("Idle", "!Walk"),
            new AnimatorState("Sit", PigClips.Sit).To("Run", "Walk").To("Idle", "Aim").To("Idle", "StandUp", fade: 0.3f),
            UnitParts.Pastime(PigClips.LookAround, "Walk", "Aim"), UnitParts.Pastime(PigClips.Scratch, "Walk", "Aim"),
            UnitParts.Dead(PigClips.Die), UnitParts.Dead(PigClips.DieForward), UnitParts.Dead(PigClips.DieThrown),
        },
        Layers =
        [
            new AnimatorLayer("Crossbow")
            {
                new AnimatorState("Rest") { Drops = ["StopShoot"] }.To("Aim", "Aim", fade: 0.2f),
                new AnimatorState("Aim", CrossbowClips.Aim) { Drops = ["StopShoot"] }.To("Shoot", "Shoot").To("Rest", "!Aim", fade: 0.3f),
                // Whoever has shot draws the string again, enemies or not.
                new AnimatorState("Shoot", CrossbowClips.Shoot) { SpeedBy = "ReloadSpeed", Drops = ["Shoot", "StopShoot"] }.Then("Aim"),
            },
            Pieces.Wince(PigClips.Hurt, "TakeDamage"),
        ],
    };
}
