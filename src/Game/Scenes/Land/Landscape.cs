namespace Fenholt.Scenes;

/// <summary>
/// The land behind, below and in front of the strip. It consists of pieces that fit together in any order. Far layers are deep in the scene, so
/// that they move less when the camera moves.
/// </summary>
public static class Landscape
{
    public const float Ground = GameManager.groundLevel;

    /// <summary>The camera height at which the far layers meet the ground.</summary>
    public const float EyeHeight = 1.5f;

    const float HalfScreen = 24;
    static readonly int[] s_order = [1, 2, 3, 1, 3, 2];

    /// <param name="graves">The area with the ground of a graveyard. Its first and last piece blend into normal ground.</param>
    public static SceneObject Build(float left, float right, (float From, float To) graves = default) => new("Landscape")
    {
        Children =
        {
            Far("mountains", 38.4f, 0.06f, (0.22f, 0.97f), left, right, sunk: 1.4f),
            Mist(0.07f, height: 4.4f, density: 0.6f),
            Far("hills", 36, 0.15f, (0.2f, 0.6f), left, right),
            Mist(0.17f, height: 3, density: 0.55f),
            Far("pinewood", 30, 0.28f, (0.12f, 0.42f), left, right),
            Far("grove", 26, 0.4f, (0.05f, 0.3f), left, right),
            Mist(0.45f, height: 1.2f, density: 0.6f),
            Strip("verge", SortingLayer.Default, left, right, graves),
            Strip("road", SortingLayer.Default, left, right, graves),
            Strip("soil", SortingLayer.Near, left, right, graves),
            Strip("turf", SortingLayer.Near, left, right, graves),
        },
    };

    /// <summary>
    /// A layer at such a depth that it moves by the given fraction of the strip's movement. Its content is measured as on the strip, with 0 for
    /// the ground line.
    /// </summary>
    public static SceneObject Plane(string name, float motion) => new(name)
    {
        Position = new Vector3(0, EyeHeight + (Ground - EyeHeight) / motion, Camera.UsualDistance / motion - Camera.UsualDistance),
        Scale = new Vector3(1 / motion, 1 / motion, 1),
    };

    static SceneObject Far(string name, float width, float motion, (float Top, float Foot) haze, float left, float right, float sunk = 0)
    {
        var layer = Plane(name, motion);
        Fill(layer, width, left * motion, right * motion, (piece, x) =>
            Piece($"backdrop/{name}-{s_order[piece]}", x, -sunk, new SpriteRenderer { Layer = SortingLayer.Far, Haze = haze }));
        return layer;
    }

    /// <summary>Thin fog between two layers. It drifts with the wind.</summary>
    static SceneObject Mist(float motion, float height, float density)
    {
        const float PictureWidth = 20;
        var layer = Plane("Mist", motion);
        layer.Children.Add(new SceneObject("Veil")
        {
            Position = new Vector3(0, height, 0),
            Components =
            {
                new SpriteRenderer
                {
                    Picture = "effects/fog", Layer = SortingLayer.Far, Repeats = true, Haze = (0.8f, 0.8f),
                    Color = Color.White.WithAlpha(density),
                },
                new Drift { speed = 0.1f, from = 0, to = PictureWidth },
            },
        });
        return layer;
    }

    static SceneObject Strip(string part, SortingLayer layer, float left, float right, (float From, float To) graves)
    {
        const float Width = 20;
        var strip = new SceneObject(part) { Position = new Vector3(0, Ground, 0) };
        Fill(strip, Width, left, right, (piece, x) =>
        {
            var (begins, ends) = (x < graves.From && x + Width > graves.From, x < graves.To && x + Width > graves.To);
            var ground = begins || ends ? "graveyard-edge" : x > graves.From && x < graves.To ? "graveyard" : $"ground-{s_order[piece] % 2 + 1}";
            var stretch = Piece($"backdrop/{ground}/{part}", begins ? x + Width : x, 0, new SpriteRenderer { Layer = layer, Order = -100 });
            if (begins) stretch.Transform.LocalScale = new(-1, 1, 1);
            return stretch;
        });
        return strip;
    }

    static void Fill(SceneObject layer, float width, float left, float right, Func<int, float, SceneObject> build)
    {
        var first = (int)MathF.Floor((left - HalfScreen) / width);
        var last = (int)MathF.Floor((right + HalfScreen) / width);
        for (var i = first; i <= last; i++)
            layer.Children.Add(build((i % s_order.Length + s_order.Length) % s_order.Length, i * width));
    }

    static SceneObject Piece(string picture, float x, float y, SpriteRenderer renderer)
    {
        renderer.Picture = picture;
        return new SceneObject(picture) { Position = new Vector3(x, y, 0), Components = { renderer } };
    }
}
