/*
 * Builds the far backdrop as one SceneObject: five skies stacked by Order, with a sun and a moon
 * that are given their paths. Property initialisers make the skies before the constructor's body
 * runs, so their objects already exist when the constructor puts them below Root. Body supplies
 * each disc together with its glow, and callers reach the renderers through the properties.
 */
using Fenholt.Effects;
using Fenholt.Level;

namespace Fenholt.Scenes;

/// <summary>Four skies, the sun and the moon. They are so far away that they stay where they are when the hero walks.</summary>
public sealed class Heavens
{
    /// <summary>
    /// Landscape.Plane turns this into a scale of 1000 and a matching depth, so a camera move of
    /// 100 units shifts the sky by 0.1.
    /// </summary>
    const float Far = 0.001f;

    /// <summary>Of a sky's picture, which repeats to the sides.</summary>
    const float PictureHeight = 10.8f;
    const float Height = 20, Foot = -4.5f;

    public Heavens(BezierPath sunPath, BezierPath moonPath)
    {
        (Sun, SunShine) = Body("sun", sunPath, shine: 16);
        (Moon, MoonShine) = Body("moon", moonPath, shine: 12);
        Root = Landscape.Plane("Heavens", Far);
        Root.Children.Add([Morning.Object, Day.Object, Evening.Object, Night.Object, BloodMoonSky.Object, Sun.Object, Moon.Object]);
    }

    public SceneObject Root { get; }
    public SpriteRenderer Morning { get; } = Sky("morning", 0);
    public SpriteRenderer Day { get; } = Sky("day", 1);
    public SpriteRenderer Evening { get; } = Sky("evening", 2);
    public SpriteRenderer Night { get; } = Sky("night", 3);
    public SpriteRenderer BloodMoonSky { get; } = Sky("blood-moon", 4);
    public Celestial Sun { get; }
    public Celestial Moon { get; }
    public SpriteRenderer SunShine { get; }
    public SpriteRenderer MoonShine { get; }

    static SpriteRenderer Sky(string name, int order)
    {
        var sky = new SpriteRenderer { Picture = $"backdrop/sky-{name}", Layer = SortingLayer.Sky, Order = order, Repeats = true };
        // The object stays reachable through sky.Object, so no variable is kept. Its scale is 20 /
        // 10.8, about 1.85, and its y is -4.5 + 20 = 15.5.
        _ = new SceneObject(name)
        {
            Position = new(0, Foot + Height, 0),
            Scale = new(Height / PictureHeight, Height / PictureHeight, 1),
            Components = { sky },
        };
        return sky;
    }

    /// <summary>
    /// The orders put the glow (5) above the skies (0 to 4) and the disc (7) above the glow.
    /// </summary>
    static (Celestial, SpriteRenderer) Body(string name, BezierPath path, float shine)
    {
        var disc = new SpriteRenderer { Picture = $"backdrop/{name}", Layer = SortingLayer.Sky, Order = 7 };
        var body = new Celestial { movePath = path, spriteRenderer = disc };
        var glow = new SpriteRenderer { Picture = "effects/glow", Layer = SortingLayer.Sky, Order = 5 };
        _ = new SceneObject(name)
        {
            Components = { disc, body },
            Children = { new SceneObject("Shine") { Scale = new(shine, shine, 1), Components = { glow } } },
        };
        return (body, glow);
    }
}
