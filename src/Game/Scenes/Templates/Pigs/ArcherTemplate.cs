/*
 * Builds the archer as a finished scene object and defines the state machine that animates him.
 * Build makes the parts in dependency order, routes the animator's named events to the marksman
 * and the animation controller, and then lets UnitParts.Assemble put everything into one object.
 * The bow has a layer of its own beside the base states, so a shot can run while the legs walk.
 * Moves takes the walk parameter, the shot triggers and the bow layer as arguments, so its other
 * states do not depend on a particular weapon.
 */
namespace Fenholt.Scenes;

/// <summary>Shoots arrows over the wall. Wears a green hat.</summary>
public static class ArcherTemplate
{
    public static SceneObject Build()
    {
        var rig = UnitParts.Body("figures/archer", []);
        var anim = new ArcherAnimationController();
        var wounds = new WoundSpriteHandler();
        // The unit, the marksman and the assembled wounds part must share these same anim and
        // wounds instances. A second instance would receive calls without being part of the pig.
        var archer = new ArcherObject { Movement = UnitParts.Legs(), _animatorController = anim, _wounds = [wounds] };
        var marksman = new Marksman(
            archer, anim, Quivers.Arrows, force: 24, new ArcherIdleState { stateID = "idle" }, new ArcherIdleAnimationState { stateID = "pastime" });
        var shot = new CharacterSounds { strike = Sounds.ArrowShot };
        var animator = new Animator
        {
            Controller = s_moves,
            Events =
            {
                { "string", marksman.Moments.OnStretchStringAnimationTrigger }, { "release", marksman.Moments.OnShootAnimationTrigger },
                { "pastime", anim.StopIdleAnimation },
            },
        };
        var leaning = new Leaning { animator = animator, ranged = marksman.Weapon };
        // The order above is forced: the animator needs the marksman's handlers, and leaning needs
        // the animator and the marksman's weapon. This binding closes the circle, so that onString
        // of the marksman reaches SetLean.
        marksman.Moments.onString.Bind(leaning.SetLean);
        Pieces.OnSteps(archer.Movement, anim.Walk);
        var pig = UnitParts.Assemble(DataStrings.Units.Archer, archer, rig, animator, anim, UnitParts.Wounds(wounds), marksman.Mind, marksman.Parts(shot));
        // Leaning and the bowstring belong on the animator's object, not on the pig's root. They
        // wait until Assemble has received the animator, because nothing earlier places it on an
        // object.
        animator.Object.Add(leaning);
        animator.Object.Children.Add(BowTemplate.String(rig));
        return pig.Ranked(TroopValues.VeteransArrow);
    }

    /// <summary>
    /// A StopShoot that comes while the bow rests is dropped, or it would stay set and cut the next
    /// shot short; Shoot is likewise dropped during a shot. The shot ends either on StopShoot with
    /// a 0.25 fade or when its clip runs out.
    /// </summary>
    static readonly AnimatorController s_moves = Moves("Walk", ["Shoot", "StopShoot"], new("Bow")
    {
        new AnimatorState("Rest") { Drops = ["StopShoot"] }.To("Shoot", "Shoot"),
        new AnimatorState("Shoot", Shot) { SpeedBy = "ReloadSpeed", Drops = ["Shoot"] }
            .To("Rest", "StopShoot", fade: 0.25f).Then("Rest").With(static () => new ArcherLeaning()),
    });

    /// <summary>Leaves out the legs, because he may walk while he shoots.</summary>
    public static Clip Shot => PigClips.Shoot.Without("leg-front", "leg-back");

    /// <param name="walk">The animator's parameter that is true while he walks.</param>
    /// <param name="shots">Triggers of the bow, starting with the one that begins a shot.</param>
    public static AnimatorController Moves(string walk, string[] shots, AnimatorLayer bow) => new()
    {
        Bools = [walk, "LeanForward", "LeanBack"],
        Triggers = [.. shots, "Sit", "StandUp", "TakeDamage", .. UnitParts.Deaths],
        Ints = ["IdleNumber=-1"],
        Floats = ["Beat", "Speed=1", "ReloadSpeed=1"],
        States =
        {
            UnitParts.Dies(),
            new AnimatorState("Idle", PigClips.Idle) { StartBy = "Beat" }.To("Run", walk).To("Sit", "Sit", fade: 0.3f)
                .To("LookAround", "IdleNumber = 0").To("Scratch", "IdleNumber = 1").To("Stretch", "IdleNumber = 2"),
            UnitParts.Runs(walk),
            new AnimatorState("Sit", PigClips.Sit).To("Run", walk).To("Idle", "StandUp", fade: 0.3f),
            UnitParts.Pastime(PigClips.LookAround, walk, shots[0]),
            UnitParts.Pastime(PigClips.Scratch, walk, shots[0]),
            UnitParts.Pastime(PigClips.Stretch, walk, shots[0]),
            UnitParts.Fallen(),
        },
        Layers =
        [
            bow,
            new AnimatorLayer("Lean", adds: true)
            {
                new AnimatorState("Upright").To("Forward", "LeanForward").To("Back", "LeanBack"),
                new AnimatorState("Forward", PigClips.Lean(7)).To("Upright", "!LeanForward", fade: 0.25f),
                new AnimatorState("Back", PigClips.Lean(-9)).To("Upright", "!LeanBack", fade: 0.25f),
            },
            Pieces.Wince(PigClips.Hurt, "TakeDamage"),
        ],
    };
}
