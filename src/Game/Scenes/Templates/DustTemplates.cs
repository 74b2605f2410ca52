namespace Fenholt.Scenes;

/// <summary>Dust: small clouds from the hero's feet, and large ones that hide changes.</summary>
public static class DustTemplates
{
    public static SceneObject Step() => Dust(2, size: (0.25f, 0.45f), speed: (0.4f, 1.2f));
    public static SceneObject Start() => Dust(6, size: (0.35f, 0.75f), speed: (0.8f, 2.4f));

    /// <summary>An opaque cloud that hides changes behind it. The puffs grow quickly and shrink before they vanish.</summary>
    public static ParticleSystem Cloud(int puffs, Spread size, Vector2 area) => new()
    {
        Picture = "effects/particles/dust", Shade = "effects/particles/dust-shade", Layer = SortingLayer.Units, Order = 2,
        PlaysAtOnce = false, Loops = false, Rate = 0, Burst = puffs, Duration = 0.1f, Life = (0.8f, 1.3f), Size = size, Area = area,
        StartColor = Color.Hex("#e6d2b4"), Speed = (0.3f, 1.2f), Drag = 1, Direction = (0, 180), Angle = (-25, 25), Spin = (-20, 20),
        Growth = new() { (0, 0.5), (0.12, 1), (0.6, 1.05), (1, 0) }, Colors = new() { (0, Color.White) },
    };

    static SceneObject Dust(int puffs, Spread size, Spread speed)
    {
        var dust = Cloud(puffs, size, new(0.9f, 0.7f));
        (dust.PlaysAtOnce, dust.RemovesItself, dust.Order) = (true, true, 0);
        (dust.Life, dust.Speed, dust.Direction, dust.Drag) = ((0.35f, 0.7f), speed, (10, 170), 2.5f);
        return new("Dust") { Components = { dust } };
    }
}
