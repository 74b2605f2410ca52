/*
 * Builds the gift chest, which starts inactive, and holds the lid animation that other chests can
 * reuse. The player's key and the range that senses the hero sit together on the "Use" child,
 * while GiftChest on the root holds the key, the glow and the news. Its open and close events are
 * translated here into the animator's Closed switch and a door sound.
 */
namespace Fenholt.Scenes;

/// <summary>Glows, so that the player notices it.</summary>
static class GiftChestTemplate
{
    const float AboveHero = 4.3f, BesideHall = 1.1f;

    /// <summary>
    /// The lid swings past its goal to -38, falls back to -24 and settles at -28, where it remains
    /// because the clip does not loop. Chests that release something listen for "open".
    /// </summary>
    static readonly Clip s_lift = new("Lift", 0.5, loops: false)
    {
        { "lid", (0, 0, 0, 0), (0.55, -38, 0, 0), (0.8, -24, 0, 0), (1, -28, 0, 0) },
        { 0.5, "open" },
    };

    /// <summary>Moves the lid of every chest with this figure.</summary>
    public static readonly AnimatorController Lid = new()
    {
        Bools = ["Closed=1"],
        States = { new AnimatorState("Shut").To("Lift", "!Closed", fade: 0), new AnimatorState("Lift", s_lift).To("Shut", "Closed") },
    };

    public static SceneObject Build()
    {
        // The controller is shared, but the animator that holds the Closed state belongs to this
        // chest alone.
        var lid = new Animator { Controller = Lid };
        var voice = new AudioManager();
        var hint = ActionsPanelTemplate.KeyHint(AboveHero, Phrase.Of("use.open"));
        // Replaces the whole position, so the height has to be given again along with the shift to
        // the side.
        hint.Transform.LocalPosition = new(BesideHall, AboveHero, 0);
        var near = new LightWeightSpotRange { layers = [CollisionLayers.Player] };
        var chest = new GiftChest
        {
            key = new KeyboardInteractable { hint = hint },
            shine = Shine(),
            news = GiftsValues.News,
            newsOfReturn = GiftsValues.NewsOfReturn,
            openingsByDay = GiftsValues.OpeningsByDay,
        };
        // Closed starts at 1, so the chest rests in Shut until this first clears it, and setting
        // it again on close leads from Lift back to Shut.
        chest.onOpen.Bind(() => lid.SetBool("Closed", false));
        chest.onClose.Bind(() => lid.SetBool("Closed", true));
        chest.onOpen.Bind(() => voice.PlayAudio(Sounds.Door));
        return new SceneObject("GiftChest")
        {
            Active = false,
            Components =
            {
                chest, new Rig { Figure = "props/chest", Layer = SortingLayer.Units, Order = -2, HasRim = true }, lid,
                Pieces.Heard(voice),
            },
            Children =
            {
                chest.shine, hint,
                new SceneObject("Use")
                {
                    Layer = CollisionLayers.Sense,
                    Components = { Pieces.Ground(5), near, chest.key },
                },
            },
        };
    }

    /// <summary>
    /// The stars grow from nothing and shrink to nothing, so they neither pop up nor vanish
    /// abruptly. The chest keeps the returned object as its shine.
    /// </summary>
    static SceneObject Shine() => new("Shine")
    {
        Position = new(0, 0.8f, 0),
        Components =
        {
            new PointLight { OuterRadius = 4 }, new LightShakeAnimation { lightShaking = BuildingTemplates.Flicker },
            new ParticleSystem
            {
                Picture = "effects/particles/star", Layer = SortingLayer.Units, Order = 2, Rate = 6, Life = (1, 1.9f),
                Size = (0.12f, 0.34f),
                Growth = new() { (0, 0), (0.3, 1), (1, 0) },
                Speed = (0.5f, 1.3f), Direction = (70, 110), Area = new(1.7f, 0.6f), Spin = (-90, 90), Lit = 0, Additive = 0.5f,
                StartColor = Color.Hex("#ffe27a"),
            },
        },
    };
}
