/*
 * Builds the ready-made objects from which the menu, the loading screen and the practice places
 * are put together. Actor makes an animated figure, Thing a prop or building from a Rig, and Part
 * a single picture that can be laid over both. Night holds the camera, and the sky and moon are
 * its children, so they keep their place in the view when it moves. The helpers only return
 * objects, and the caller adds them to a scene.
 */
using static Fenholt.Scenes.Landscape;

namespace Fenholt.Scenes;

/// <summary>Helpers for the pictures behind menus: figures that play one clip, and objects.</summary>
static class Stage
{
    /// <summary>
    /// The sky picture is scaled by 21 / 10.8, about 1.94, on both axes.
    /// </summary>
    const float SkyHeight = 21, SkyPicture = 10.8f;

    /// <summary>
    /// Thing hides these parts for whatever it builds, trees and crates included, so that the whole
    /// state is what remains.
    /// </summary>
    static readonly string[] s_damage = ["plot", "damaged", "very-damaged", "ruined"];

    /// <summary>Animations of the hero with his torch, standing or walking.</summary>
    public static readonly AnimatorController TorchBearer = new()
    {
        Bools = ["Walk"],
        States = { new AnimatorState("Stand", PigClips.Idle).To("Walk", "Walk"), new AnimatorState("Walk", PigClips.Walk).To("Stand", "!Walk") },
        Layers = [new("Torch") { new AnimatorState("Hold", PigClips.HoldTorch) }, new("Flame") { new AnimatorState("Flicker", HeroClips.Flicker) }],
    };

    /// <summary>
    /// One shared instance, so a change to it would reach each Animator that uses it.
    /// </summary>
    public static readonly AnimatorController Idler = Still(PigClips.Idle);

    /// <summary>Plays a single clip.</summary>
    public static AnimatorController Still(Clip clip) => new() { States = { new AnimatorState("Stand", clip) } };

    /// <param name="bare">Hides the tool in the hand.</param>
    public static SceneObject Actor(
        string figure, Clip clip, float x, float y = Ground, float size = 1, bool left = false, bool bare = false)
    {
        // The clip gets a controller of its own with one state, so actors don't influence each
        // other.
        var rig = new Rig { Figure = figure, Layer = SortingLayer.Units, HasRim = true };
        // The part is looked up only for bare actors.
        if (bare) rig["tool"].Visible = false;
        // A negative x scale mirrors the figure: size 0.9 with left gives (-0.9, 0.9, 1). The
        // shadow is a child and is scaled along with it.
        return new SceneObject(figure)
        {
            Position = new Vector3(x, y, 0),
            Scale = new Vector3(left ? -size : size, size, 1),
            Components = { rig, new Animator { Controller = new AnimatorController { States = { new AnimatorState(clip.Name, clip) } } } },
            Children =
            {
                new SceneObject("Shadow") { Components = { new SpriteRenderer { Picture = "effects/shadow", Layer = SortingLayer.Units, Order = -1 } } },
            },
        };
    }

    /// <summary>An object or an undamaged building.</summary>
    public static SceneObject Thing(string picture, float x, float y = Ground, int order = 0, params string[] without)
    {
        // No layer is set here, unlike in Actor, so the Rig's default applies.
        var rig = new Rig { Figure = picture, Order = order, HasRim = true };
        // The caller's own parts are hidden after the damage states, for example turrets that are
        // drawn again with Part.
        foreach (var part in s_damage.Concat(without)) rig[part].Visible = false;
        return new SceneObject(picture) { Position = new Vector3(x, y, 0), Components = { rig } };
    }

    /// <summary>
    /// A plain picture without a Rig, for which the caller picks layer and order.
    /// </summary>
    public static SceneObject Part(string picture, float x, float y, SortingLayer layer, int order) => new(picture)
    {
        Position = new Vector3(x, y, 0),
        Components = { new SpriteRenderer { Picture = picture, Layer = layer, Order = order, HasRim = true } },
    };

    /// <summary>
    /// Only a light, without a picture. A visible lamp post has to be added separately.
    /// </summary>
    public static SceneObject Lamp(float x, float y, float reach) => new("Lamp")
    {
        Position = new Vector3(x, y, 0),
        Components = { new PointLight { OuterRadius = reach } },
    };

    /// <summary>
    /// The moon's place is measured from the eye, not from the ground: with the default height it
    /// is 4.8 above EyeHeight.
    /// </summary>
    public static SceneObject Night(float x, float moon, float height = 4.8f, float size = 1) => new("Night")
    {
        Position = new Vector3(x, EyeHeight, -Camera.UsualDistance),
        Components =
        {
            new Camera(),
            new DayLight { Color = new Color(0.36f, 0.44f, 0.74f), Haze = Color.Hex("#4f72a8"), Rim = Color.Hex("#a8c8ff") },
        },
        Children =
        {
            new SceneObject("Sky")
            {
                // The camera stands at minus the usual distance, and this adds the same distance
                // again, so the sky ends up at z 0 of the parent.
                Position = new Vector3(0, SkyHeight / 2, Camera.UsualDistance),
                Scale = new Vector3(SkyHeight / SkyPicture, SkyHeight / SkyPicture, 1),
                Components = { new SpriteRenderer { Picture = "backdrop/sky-night", Layer = SortingLayer.Sky, Repeats = true } },
            },
            new SceneObject("Moon")
            {
                Position = new Vector3(moon, height, Camera.UsualDistance),
                Scale = new Vector3(size, size, 1),
                Components = { new SpriteRenderer { Picture = "backdrop/moon", Layer = SortingLayer.Sky, Order = 2 } },
                Children =
                {
                    new SceneObject("Halo")
                    {
                        // Multiplies with the moon's scale, so the halo stays five times the
                        // moon's size.
                        Scale = new Vector3(5, 5, 1),
                        Components =
                        {
                            new SpriteRenderer
                            {
                                // Order 1 keeps the glow behind the moon, which has order 2.
                                Picture = "effects/glow", Layer = SortingLayer.Sky, Order = 1, Glows = true,
                                Color = Color.Hex("#8fb4e8").WithAlpha(0.35f),
                            },
                        },
                    },
                },
            },
        },
    };
}
