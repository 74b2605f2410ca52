namespace Fenholt.Scenes;

/// <summary>What feet raise from the road.</summary>
public static class DustTemplates
{
    public static SceneObject Step() => Dust(2, size: (0.25f, 0.45f), speed: (0.4f, 1.2f));
    public static SceneObject Start() => Dust(6, size: (0.35f, 0.75f), speed: (0.8f, 2.4f));

    /// <summary>An opaque cloud that hides what changes behind it. Its puffs swell, and shrink before they vanish.</summary>
    public static ParticleSystem Cloud(int puffs, Spread size, Vector2 area) => new()
    {
        Picture = "effects/particles/dust", Shade = "effects/particles/dust-shade", Layer = SortingLayer.Units, Order = 2,
        PlaysAtOnce = false, Loops = false, Rate = 0, Burst = puffs, Duration = 0.1f, Life = (0.8f, 1.3f), Size = size, Area = area,
        Speed = (0.3f, 1.2f), Drag = 1, Direction = (0, 180), Angle = (-25, 25), Spin = (-20, 20),
        Growth = new() { (0, 0.5), (0.12, 1), (0.6, 1.05), (1, 0) }, Colors = new() { (0, Color.White) },
    };

    static SceneObject Dust(int clouds, Spread size, Spread speed) => new("Dust")
    {
        Components =
        {
            new ParticleSystem
            {
                Picture = "effects/particles/smoke", StartColor = Color.Hex("#f6e3c0"), Layer = SortingLayer.Units, Rate = 0,
                Burst = clouds, Loops = false, Duration = 0.1f, RemovesItself = true,
                Life = (0.35f, 0.7f), Size = size, Speed = speed, Direction = (10, 170), Drag = 2.5f, Spin = (-60, 60), Area = new(0.9f, 0.7f),
                Growth = Curve.Line(0.6f, 1.5f), Colors = new() { (0, Color.White.WithAlpha(0.8f)), (1, Color.White.WithAlpha(0)) },
            },
        },
    };
}
