/*
 * Builds the sky layer: five stacked skies, sun and moon with their shine, drifting clouds and a
 * flock of birds. Property initialisers create the skies, shines and clouds first. The constructor
 * then joins the rays to the sun's shine, hangs each shine below its body and gathers everything
 * under Root. It leaves only the morning sky visible, so whoever drives the time of day has to
 * fade the others through the public renderers.
 */
namespace Fenholt.Scenes;

/// <summary>The skies, the sun and the moon. They are so far away that they do not move when the hero walks.</summary>
public sealed class SkyScenery
{
    const float Far = 0.001f;

    /// <summary>Height of a sky's picture, which repeats horizontally.</summary>
    const float PictureHeight = 10.8f;
    const float Height = 20, Foot = -4.5f;

    /// <summary>
    /// The largest bird is at the origin, and the others are spread to its left, at places relative
    /// to the flock.
    /// </summary>
    static readonly (float X, float Y, float Size)[] s_flock =
    [
        (0, 0, 0.62f), (-1.1f, 0.5f, 0.5f), (-1.3f, -0.5f, 0.55f), (-2.5f, 0.9f, 0.42f), (-2.8f, -0.2f, 0.5f),
    ];
    static readonly AnimatorController s_flapping = new() { States = { new AnimatorState("Flap", BirdClips.Flap) } };

    public SkyScenery(BezierPath sunPath, BezierPath moonPath)
    {
        // Without keeping the world pose, the rays retain their local scale of 0.09 and end up at
        // 16 * 0.09 = 1.44. Keeping it would cancel the shine's scale.
        SunRays.Object.Transform.SetParent(SunShine.Object.Transform, keepWorldPose: false);
        Sun = Body("sun", sunPath, size: 1, glow: 2, SunShine);
        // The shine is a child and inherits the size, so the moon's reaches 12 * 1.5 = 18, against
        // 16 * 1 for the sun.
        Moon = Body("moon", moonPath, size: 1.5f, glow: 1.4f, MoonShine);
        Root = Landscape.Plane("Sky", Far);
        Root.Children.Add([
            Morning.Object, Day.Object, Evening.Object, Night.Object, BloodMoonSky.Object, Sun.Object, Moon.Object,
            .. Clouds.Select(cloud => cloud.Object), Birds(),
        ]);
        // The later skies have higher orders and would cover the morning if they started opaque.
        foreach (var later in (SpriteRenderer[])[Day, Evening, Night, BloodMoonSky]) later.Color = Color.White.WithAlpha(0);
    }

    public SceneObject Root { get; }
    public SpriteRenderer Morning { get; } = Sky("morning", 0);
    public SpriteRenderer Day { get; } = Sky("day", 1);
    public SpriteRenderer Evening { get; } = Sky("evening", 2);
    public SpriteRenderer Night { get; } = Sky("night", 3);
    public SpriteRenderer BloodMoonSky { get; } = Sky("blood-moon", 4);
    public Celestial Sun { get; }
    public Celestial Moon { get; }
    public SpriteRenderer SunShine { get; } = Shine(16);
    public SpriteRenderer SunRays { get; } = Shine(0.09f, "rays");
    public SpriteRenderer MoonShine { get; } = Shine(12);
    public SpriteRenderer[] Clouds { get; } =
    [
        Cloud(1, -4, 10.6f, 1.5f), Cloud(1, 9.5f, 12, 2.1f), Cloud(2, -17, 8.8f, 1.8f), Cloud(3, 15.5f, 8.2f, 1.4f), Cloud(2, 1.2f, 8.4f, 1.1f),
        Cloud(3, -11, 13, 1.2f),
    ];

    /// <summary>
    /// Larger clouds drift faster, as if they were nearer: size 2.1 gives a speed of 0.126, and
    /// size 1.1 gives 0.066.
    /// </summary>
    static SpriteRenderer Cloud(int picture, float x, float y, float size) => new SceneObject("Cloud")
    {
        Position = new(x, y, 0),
        Scale = new(size, size, 1),
        Components =
        {
            new SpriteRenderer { Picture = $"backdrop/cloud-{picture}", Layer = SortingLayer.Far, Haze = (0.12f, 0.12f) },
            new Drift { speed = 0.06f * size, from = -24, to = 24 },
        },
    }.Require<SpriteRenderer>();

    /// <summary>
    /// Small birds flap faster. The speed is 1 / size / 2, so size 0.5 gives 1 and size 0.42 about
    /// 1.19.
    /// </summary>
    static SceneObject Birds()
    {
        var flock = new SceneObject("Birds") { Components = { new Flock() } };
        foreach (var (x, y, size) in s_flock)
            flock.Children.Add(new SceneObject("Bird")
            {
                Position = new(x, y, 0),
                Scale = new(size, size, 1),
                Components =
                {
                    new Rig { Figure = "backdrop/birds", Layer = SortingLayer.Far },
                    new Animator { Speed = 1 / size / 2, Controller = s_flapping },
                },
            });
        return flock;
    }

    static SpriteRenderer Sky(string name, int order) => new SceneObject(name)
    {
        Position = new(0, Foot + Height, 0),
        Scale = new(Height / PictureHeight, Height / PictureHeight, 1),
        Components =
        {
            new SpriteRenderer { Picture = $"backdrop/sky-{name}", Layer = SortingLayer.Sky, Order = order, Repeats = true },
            new SkyAspect { height = Height },
        },
    }.Require<SpriteRenderer>();

    /// <summary>
    /// Colour and glow are balanced so that their product stays 1.05: the sun has 0.525 * 2 and the
    /// moon 0.75 * 1.4. A new glow value therefore needs no change of the colour.
    /// </summary>
    static Celestial Body(string name, BezierPath path, float size, float glow, SpriteRenderer shine)
    {
        // Adds to the bloom without changing the visible colours.
        var disc = new SpriteRenderer
        {
            Picture = $"backdrop/{name}",
            Layer = SortingLayer.Sky,
            Order = 7,
            Material = new() { GlowValue = glow },
            Color = Color.White * (1.05f / glow),
        };
        var body = new Celestial { movePath = path, spriteRenderer = disc };
        return new SceneObject(name) { Scale = new(size, size, 1), Components = { disc, body }, Children = { shine.Object } }.Require<Celestial>();
    }

    /// <summary>
    /// The result has no parent yet. The constructor places it below a body, or below another shine
    /// in the case of the rays.
    /// </summary>
    static SpriteRenderer Shine(float reach, string picture = "glow") => new SceneObject("Shine")
    {
        Scale = new(reach, reach, 1),
        Components = { new SpriteRenderer { Picture = $"effects/{picture}", Layer = SortingLayer.Sky, Order = 5 } },
    }.Require<SpriteRenderer>();
}
