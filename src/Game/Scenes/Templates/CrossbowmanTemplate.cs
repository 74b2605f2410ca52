/*
 * Builds the crossbowman from a figure, a unit component and a Marksman that supplies his mind and
 * shooting parts. The animator reports back through named events: "release" calls the marksman's
 * shoot trigger, and "pastime" ends an idle animation. The crossbow is animated in a layer of its
 * own, beside the states of the body. A loose crossbow is built in advance and serves all his
 * death variants.
 */
namespace Fenholt.Scenes;

/// <summary>Takes his time, and makes a hole in whatever stands before him.</summary>
public static class CrossbowmanTemplate
{
    /// <summary>The part of his figure.</summary>
    const string Crossbow = "tool-back";

    public static SceneObject Build()
    {
        var rig = UnitParts.Body("figures/crossbowman", []);
        var anim = new CrossBowManAnimationControllerNew();
        var wounds = new WoundSpriteHandler();
        // The unit and UnitParts.Wounds below must get the same wound handler; with two, the unit
        // would hold one that is not part of the figure.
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
            Controller = s_moves, Events = { { "release", marksman.Moments.OnShootAnimationTrigger }, { "pastime", anim.StopIdleAnimation } },
        };
        Pieces.OnSteps(crossbowman.movement, anim.Walk);
        var pig = UnitParts.Assemble(
            DataStrings.Units.CrossbowMan,
            crossbowman,
            rig,
            animator,
            anim,
            UnitParts.Wounds(wounds),
            marksman.Mind,
            marksman.Parts(shot));
        var weapon = LostCrossbow();
        pig.Children.Add(weapon);
        Action[] deaths = [crossbowman.ExplodeHead, crossbowman.ExplodeBody, crossbowman.ExplodeHandandSide];
        // Each variant hides the crossbow of the figure before it runs its own kind of death, so
        // that the weapon is not seen twice once the loose one appears. All three variants share
        // that one loose object.
        crossbowman.deathVariants = Array.ConvertAll(
            deaths, death => new DeathBeahaviour { deathObject = weapon, onDeath = { () => rig[Crossbow].Visible = false, death } });
        pig.Components.Add(crossbowman.deathVariants);
        return pig.Ranked(TroopValues.VeteransBolt);
    }

    /// <summary>It flies out of his hands, however he dies.</summary>
    static SceneObject LostCrossbow()
    {
        // The picture has the same name as the part of the figure, so the loose crossbow looks
        // like the one that is hidden.
        var weapon = HoleTemplate.Loose("Crossbow", $"figures/crossbowman/{Crossbow}", height: 1.5f, size: 0.4f);
        weapon.Active = true;
        var flight = new ExplodeObject
        {
            explodeParts = [weapon.Transform], angle = 90, expansionAngle = 30, explodeForce = 6, forceVariation = 1.5f, angulatVeloctyVariation = 300,
        };
        // The weapon is active but its parent is not, so activating the parent is enough to show
        // it.
        return new("Lost crossbow") { Active = false, Components = { flight }, Children = { weapon } };
    }

    /// <summary>
    /// IdleNumber starts at -1 because 0 leads from Idle to LookAround and 1 to Scratch; -1 matches
    /// neither.
    /// </summary>
    static readonly AnimatorController s_moves = new()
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
                // Shoot can only be reached from Aim. If Aim is cleared during a shot, the layer
                // still goes from Shoot to Aim and only then to Rest.
                new AnimatorState("Rest") { Drops = ["StopShoot"] }.To("Aim", "Aim", fade: 0.2f),
                new AnimatorState("Aim", CrossbowClips.Aim) { Drops = ["StopShoot"] }.To("Shoot", "Shoot").To("Rest", "!Aim", fade: 0.3f),
                // Whoever has shot draws the string again, enemies or not.
                new AnimatorState("Shoot", CrossbowClips.Shoot) { SpeedBy = "ReloadSpeed", Drops = ["Shoot", "StopShoot"] }.Then("Aim"),
            },
            Pieces.Wince(PigClips.Hurt, "TakeDamage"),
        ],
    };
}
