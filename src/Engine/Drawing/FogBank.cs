/*
 * Draws fog as a grid of quads centred on FogCenter, with density stored in the alpha of the
 * corners. Each Draw recomputes all corners from the world's time and the current properties, then
 * joins neighbours into quads. DensityAt thins the fog toward the left and right ends and around
 * the clear points. JoinSystem has to run before Draw, because it finds the sprite.
 */
using System.Numerics;

namespace Fenholt.Engine;

/// <summary>A drifting cloud of fog with clear air around one or two points.</summary>
public sealed class FogBank : Renderer
{
    const int Columns = 24, Rows = 8;

    /// <summary>
    /// Reused by each Draw; neighbouring quads share corners, hence one more per row and column
    /// than there are cells.
    /// </summary>
    readonly Corner[] _corners = new Corner[(Columns + 1) * (Rows + 1)];
    Sprite? _sprite;

    public FogBank() => Layer = SortingLayer.Near;

    public string Picture { get; init; } = "effects/fog";

    /// <summary>The centre of the fog in the world.</summary>
    public Vector3 FogCenter { get; set; }
    public float FogXSize { get; set; } = 30;
    public float Height { get; set; } = 8;

    /// <summary>The centres of the clear air, relative to the fog's centre. The second one is optional.</summary>
    public Vector3 SphereCenter { get; set; }
    public Vector3? SphereCenterSecond { get; set; }
    public float SphereRadius { get; set; }

    public Color Color { get; set; } = Color.White.WithAlpha(0.8f);

    /// <summary>Units per second.</summary>
    public float Drift { get; set; } = 0.4f;

    public override Rect LocalBounds
    {
        get
        {
            var middle = Transform.PointToLocal(FogCenter);
            return Rect.Around(new Vector2(middle.X, middle.Y), new Vector2(FogXSize, Height));
        }
    }

    internal override bool IsSeen(in View view)
    {
        // The bounds depend on FogCenter, FogXSize and Height, whose setters do not report a
        // change.
        ForgetBounds();
        return Color.A > 0 && base.IsSeen(view);
    }

    internal override IEnumerable<string> Pictures => [Picture];

    internal override void JoinSystem(World world)
    {
        // Looked up once and kept when the fog joins again. Without art or a matching sprite,
        // plain white takes its place.
        _sprite ??= world.Drawing.Art?.Sprite(Picture) ?? world.Drawing.White;
        base.JoinSystem(world);
    }

    protected internal override void Draw(QuadBatch quads)
    {
        // Just a translation, so corner positions are offsets from FogCenter in world units.
        var surface = Surface.Of(Matrix4x4.CreateTranslation(FogCenter), quads.ToScreen);
        var drift = (float)(World.Time.Now * Drift);
        for (var row = 0; row <= Rows; row++)
            for (var column = 0; column <= Columns; column++)
            {
                var share = new Vector2((float)column / Columns, (float)row / Rows);
                var at = (share - new Vector2(0.5f)) * new Vector2(FogXSize, Height);
                // The picture is mirrored back and forth, because a part of the atlas cannot repeat.
                var along = (at.X + drift) / _sprite!.Bounds.Width;
                // A triangle wave with period 2: 0.5 stays 0.5, while 1.25 folds back to 0.75.
                var picture = new Vector2(MathF.Abs(along - 2 * MathF.Round(along / 2)), share.Y);
                var ink = quads.Ink(new Paint { Tint = Color.WithAlpha(Color.A * DensityAt(at, share)), Lit = 0.6f });
                _corners[row * (Columns + 1) + column] = new Corner(at, picture, ink);
            }
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
            {
                // A row holds 25 corners, so the cell in row 1, column 2 starts at 27 and its
                // upper corners at 52.
                var low = row * (Columns + 1) + column;
                var high = low + Columns + 1;
                quads.Add(_sprite!, surface, _corners[low], _corners[low + 1], _corners[high + 1], _corners[high]);
            }
    }

    float DensityAt(Vector2 at, Vector2 share)
    {
        // Density climbs over the outer fifth of each end: a share of 0.1 gives 0.5, and 0.2 gives
        // 1.
        var side = MathF.Min(MathF.Min(share.X, 1 - share.X) * 5, 1);
        var density = side * ClearAround(at, SphereCenter);
        // Multiplied, so either point alone can clear the air.
        return SphereCenterSecond is { } second ? density * ClearAround(at, second) : density;
    }

    float ClearAround(Vector2 at, Vector3 middle)
    {
        // Without a radius nothing is cleared, and the division below is avoided.
        if (SphereRadius <= 0) return 1;
        var distance = Vector2.Distance(at, new Vector2(middle.X, middle.Y)) / SphereRadius;
        // No fog up to 0.6 of the radius and full fog from the radius on, with a smooth step
        // between: at 0.8, t is 0.5 and so is the result.
        var t = Math.Clamp((distance - 0.6f) / 0.4f, 0, 1);
        return t * t * (3 - 2 * t);
    }
}
