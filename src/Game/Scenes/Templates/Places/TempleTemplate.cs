/*
 * Builds two scene objects for one place: the working temple and the ruin that can be bought back
 * into it. Build creates a Temple component with its effects and sounds, then places those same
 * instances in the tree so that the component controls what is on screen. Ruin takes a finished
 * temple, sets up a damaged figure with a price, and connects the purchase to both structures. The
 * flame sets in s_rite serve both: the temple receives them as parameters, and the ruin uses their
 * names to hide its lights.
 */
namespace Fenholt.Scenes;

/// <summary>A temple with a blue dome. More flames burn with each step of the ritual.</summary>
public static class TempleTemplate
{
    /// <summary>
    /// The four sets grow from no lights to two flames, four flames, and four flames with
    /// glow-light. The names must match parts of the temple figure, because Ruin also uses them to
    /// look up parts in the rig.
    /// </summary>
    static readonly TempleParameters s_rite = new(
        new(), new("glow-flame-1", "glow-flame-2"), new("glow-flame-1", "glow-flame-2", "glow-flame-3", "glow-flame-4"),
        new("glow-flame-1", "glow-flame-2", "glow-flame-3", "glow-flame-4", "glow-light"));

    /// <summary>
    /// The only state leads back to itself, so the prayer repeats without any parameter.
    /// </summary>
    static readonly AnimatorController s_praying = new() { States = { new AnimatorState("Pray", MonkClips.Pray).Then("Pray") } };

    public static SceneObject Build()
    {
        var voice = new AudioManager();
        var hint = ActionsPanelTemplate.KeyHint(4.2f, Phrase.Of("use.light-fire"));
        var temple = new Temple
        {
            _parameters = s_rite, fire = new KeyboardInteractable(),
            templeZone = new TempleInteractionZone { maxRecruits = 1 },
            defaultPig = Penitent(), hint = hint, tornado = Whirl(), bonFire = Pieces.Flames(width: 1.6f),
            firePillar = Pillar("effects/flame/glow-flame-1"),
            monkSpawnEffect = Pillar("effects/particles/star"),
            audioManager = voice, _transformationAudio = Sounds.Bell, screamAudio = Sounds.FlameStart, burstAudio = Sounds.Banish, executeTime = 4,
        };
        // Zone and temple refer to each other. The zone is created inside the temple's
        // initializer, so its link back can only be set once the temple exists.
        temple.templeZone.temple = temple;
        temple.hintBar = Hints.Temple();
        // Each component held by temple is listed again here or in a child, because assigning it
        // to a field does not put it in the scene. The rig hides all three damage parts, so the
        // temple starts out whole.
        return new SceneObject("Temple")
        {
            Layer = CollisionLayers.Zone,
            Components =
            {
                temple, temple.templeZone, temple.hintBar, Pieces.Ground(3),
                new Rig
                {
                    Figure = "buildings/temple",
                    Layer = SortingLayer.Ground,
                    Order = -12,
                    HasRim = true,
                    ["damaged"] = { Visible = false },
                    ["very-damaged"] = { Visible = false },
                    ["ruined"] = { Visible = false },
                },
                Pieces.Heard(voice),
            },
            Children =
            {
                Pieces.Place(0), Hero(temple.fire), temple.defaultPig, hint,
                new SceneObject("Whirl") { Components = { temple.tornado } },
                new SceneObject("Fire") { Position = new(0, 0.4f, 0), Components = { temple.bonFire } },
                new SceneObject("Pillar") { Position = new(0, 0.4f, 0), Components = { temple.firePillar } },
                new SceneObject("Light") { Position = new(0, 0.4f, 0), Components = { temple.monkSpawnEffect } },
            },
        };
    }

    /// <summary>The ruined temple, with the price for rebuilding it.</summary>
    public static SceneObject Ruin(SceneObject temple, out BuyFunc purchase)
    {
        // The dust is given to the purchase extender below but sits in a child of the outer
        // object, not of the ruin, so it does not depend on the ruin staying active.
        var dust = DustTemplates.Cloud(54, (2, 3.6f), new(7, 6));
        purchase = PayPoint.Build("temple", Phrase.Of("temple.rebuild"), height: 4.4f);
        // PayPoint.Build returns an inactive object. The ruin is for sale from the start, so it is
        // switched on here.
        purchase.Object.Active = true;
        var rig = new Rig { Figure = "buildings/temple", Layer = SortingLayer.Ground, Order = -12, HasRim = true };
        // Hides the parts of the intact temple, both lesser stages of damage and the lights. The
        // ruined part is left out of the list and keeps its own visibility, whereas Build hides
        // it.
        foreach (var part in (string[])["back", "whole", "bowls", "damaged", "very-damaged", .. s_rite.AllLights]) rig[part].Visible = false;
        var ruin = new SceneObject("Ruin") { Components = { rig }, Children = { purchase.Object } };
        purchase.Object.Components.Add(new BuyFuncEventExtender { oldStructure = ruin, newStructure = temple, boughtVFX = dust });
        // The position is read once, so the temple must be in its final place before this call,
        // and later moves are not followed. The temple is only referred to here and does not
        // become a child; the caller has to put it in the scene.
        return new("Temple's place")
        {
            Position = temple.Transform.LocalPosition,
            Components = { new TempleRuin { purchase = purchase, ruin = ruin, temple = temple } },
            Children = { ruin, new SceneObject("Dust") { Position = new(0, 3, 0), Components = { dust } } },
        };
    }

    /// <summary>
    /// The use area needs its own object because it is on the Sense layer, while the temple root is
    /// on the Zone layer. The key is the instance stored in temple.fire, so both sides see the same
    /// interaction.
    /// </summary>
    static SceneObject Hero(KeyboardInteractable key) => new("Use")
    {
        Layer = CollisionLayers.Sense,
        Components =
        {
            Pieces.Ground(7),
            new LightWeightSpotRange { layers = [CollisionLayers.Player] },
            key,
        },
    };

    /// <summary>
    /// Starts inactive and is handed to the temple as defaultPig.
    /// </summary>
    static SceneObject Penitent() => new("Penitent")
    {
        Active = false,
        Position = new(0, 0.35f, 0),
        Components =
        {
            new Rig { Figure = "figures/pig+figures/prisoner", Layer = SortingLayer.Ground, Order = -5, HasRim = true },
            new Animator { Controller = s_praying },
        },
    };

    static ParticleSystem Whirl()
    {
        // Starts from the common dust cloud and overrides its emission and motion; settings not
        // named in the next assignment stay as Cloud made them. The directions 50 to 130 spread 40
        // to each side of 90, much wider than the 6 to each side in Pillar.
        var whirl = DustTemplates.Cloud(0, (0.5f, 1.1f), new(1.4f, 0.4f));
        (whirl.Rate, whirl.Duration, whirl.Life, whirl.Speed, whirl.Direction, whirl.Drag) = (50, 0.5f, (0.4f, 0.7f), (1, 4), (50, 130), 0);
        return whirl;
    }

    /// <summary>
    /// Shared by the fire pillar and the monk effect, which differ only in picture. It neither
    /// starts by itself nor loops, so it has to be played explicitly for each burst.
    /// </summary>
    static ParticleSystem Pillar(string picture) => new()
    {
        Picture = picture, Layer = SortingLayer.Units, Order = 3, PlaysAtOnce = false, Loops = false, Duration = 0.9f,
        Rate = 60, Life = (0.5f, 1), Size = (0.5f, 1.1f), Growth = Curve.Line(1, 0.2f), Speed = (4, 9), Direction = (84, 96),
        Area = new(1.2f, 0.3f), Lit = 0, Additive = 0.3f, StartColor = Color.Hex("#ffe9a0"),
    };
}
