/*
 * Builds the crossbowman, a marksman with three ways to die and a second, loose crossbow that is
 * kept inactive while he lives. The loose weapon and the death variants are added to the pig only
 * after UnitParts.Assemble has made it. On death a variant hides the crossbow in the rig, throws
 * the loose one and then runs its own kind of death. In the animator, the base states handle the
 * body, while a separate layer takes the weapon through rest, aim and shot.
 */
namespace Fenholt.Scenes;

/// <summary>Shoots slowly, but with great force.</summary>
public static class CrossbowmanTemplate
{
    /// <summary>The name of the part in his figure.</summary>
    const string Crossbow = "tool-back";

    public static SceneObject Build()
    {
        var rig = UnitParts.Body("figures/crossbowman", []);
        var anim = new CrossBowManAnimationControllerNew();
        var wounds = new WoundSpriteHandler();
        var crossbowman = new CrossBowMan { Movement = UnitParts.Legs(), anim = anim, _wounds = [wounds] };
        // From the unit, the ammunition, the force and the two idle states, the marksman provides
        // both the handler for the release event and the mind and parts that go into Assemble.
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
        Pieces.OnSteps(crossbowman.Movement, anim.Walk);
        var pig = UnitParts.Assemble(
            DataStrings.Units.CrossbowMan, crossbowman, rig, animator, anim, UnitParts.Wounds(wounds), marksman.Mind, marksman.Parts(shot));
        // It shows the same picture as the part in the rig, so it can take that part's place
        // unnoticed. The constant serves as both picture name and rig key, so the two have to be
        // renamed together.
        var weapon = new SceneObject("Lost crossbow")
        {
            Active = false,
            Position = new(0, 1.5f, 0),
            Components = { new SpriteRenderer { Picture = $"figures/crossbowman/{Crossbow}", Layer = SortingLayer.Units, Order = 2, HasRim = true } },
        };
        pig.Children.Add(weapon);
        Action[] deaths = [crossbowman.ExplodeHead, crossbowman.ExplodeBody, crossbowman.ExplodeHandandSide];
        // Makes one variant for each method, all sharing the one loose weapon. The lambdas run at
        // death and not here, so the world is read and the distance drawn only then: a draw of -1
        // moves the crossbow one unit towards negative X from where it is.
        crossbowman.deathVariants = Array.ConvertAll(deaths, death => new DeathBeahaviour
        {
            deathObject = weapon,
            onDeath = { () => rig[Crossbow].Visible = false, () => Drop(weapon.Transform, crossbowman.World.Random.Range(-2.4f, 2.4f)), death },
        });
        pig.Components.Add(crossbowman.deathVariants);
        return pig.Ranked(TroopValues.VeteransBolt);
    }

    /// <summary>The crossbow flies out of his hands and lands on the road.</summary>
    static void Drop(Transform weapon, float way) =>
        weapon.DoCascadeJump(new(weapon.Position.X + way, Landscape.Ground + 0.3f, weapon.Position.Z), 3, 1.2f, 0.5f, 0.5f, Ease.OutQuad);

    /// <summary>
    /// Aim is a lasting flag and not a trigger, so both layers can follow it: the body gets up from
    /// Sit or ends a pastime while the weapon layer raises the crossbow.
    /// </summary>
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
            UnitParts.Runs("Walk"),
            new AnimatorState("Sit", PigClips.Sit).To("Run", "Walk").To("Idle", "Aim").To("Idle", "StandUp", fade: 0.3f),
            UnitParts.Pastime(PigClips.LookAround, "Walk", "Aim"), UnitParts.Pastime(PigClips.Scratch, "Walk", "Aim"),
            UnitParts.Fallen(),
        },
        Layers =
        [
            new AnimatorLayer("Crossbow")
            {
                // A full round goes from Rest to Aim when the flag rises, to Shoot on the trigger,
                // and back to Aim when the clip ends. If the flag has fallen meanwhile, Aim goes
                // on to Rest. No transition here uses StopShoot, so all three states drop it.
                new AnimatorState("Rest") { Drops = ["StopShoot"] }.To("Aim", "Aim", fade: 0.2f),
                new AnimatorState("Aim", CrossbowClips.Aim) { Drops = ["StopShoot"] }.To("Shoot", "Shoot").To("Rest", "!Aim", fade: 0.3f),
                // After a shot he reloads even if there are no more enemies.
                new AnimatorState("Shoot", CrossbowClips.Shoot) { SpeedBy = "ReloadSpeed", Drops = ["Shoot", "StopShoot"] }.Then("Aim"),
            },
            Pieces.Wince(PigClips.Hurt, "TakeDamage"),
        ],
    };
}
