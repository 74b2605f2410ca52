using SkiaSharp;

namespace Fenholt.Engine;

/// <summary>Varies the colour of large flat surfaces slightly, like paint on paper.</summary>
static class Pigment
{
    /// <summary>The size of the repeating noise in pixels; a power of two.</summary>
    const int Period = 256;

    /// <summary>The width of the repeating noise in world units.</summary>
    const float Width = 14;

    static readonly Lazy<float[]> s_noise = new(Mix);

    /// <param name="density">Pixels per unit.</param>
    /// <param name="amount">The largest change of brightness.</param>
    /// <param name="repeats">Whether the picture is a tile, so that its sides must match.</param>
    public static void Apply(SKBitmap picture, float density, float amount, bool repeats)
    {
        var (columns, rows) = (picture.Width, picture.Height);
        var pixels = picture.GetPixelSpan();
        var noise = s_noise.Value;
        var step = Period / Width / density;
        var acrossStep = repeats ? Period * MathF.Max(1, MathF.Round(columns * step / Period)) / columns : step;
        for (var y = 0; y < rows; y++)
        {
            var line = pixels.Slice(y * columns * 4, columns * 4);
            for (var x = 0; x < columns; x++)
            {
                var alpha = line[x * 4 + 3];
                if (alpha == 0) continue;
                var factor = 1 + amount * Sample(noise, x * acrossStep, y * step);
                for (var channel = x * 4; channel < x * 4 + 3; channel++)
                    line[channel] = (byte)MathF.Min(line[channel] * factor + 0.5f, alpha);
            }
        }
    }

    static float Sample(float[] noise, float x, float y)
    {
        var (left, top) = ((int)x, (int)y);
        var upper = float.Lerp(At(noise, left, top), At(noise, left + 1, top), x - left);
        var lower = float.Lerp(At(noise, left, top + 1), At(noise, left + 1, top + 1), x - left);
        return float.Lerp(upper, lower, y - top);
    }

    static float At(float[] noise, int x, int y) => noise[(y & Period - 1) * Period + (x & Period - 1)];

    /// <summary>Adds four layers of smooth noise, each half as coarse and strong as the one before. The result is from -1 to 1.</summary>
    static float[] Mix()
    {
        var (sum, chance) = (new float[Period * Period], new Random(4));
        for (var (cells, power) = (8, 1f); cells <= 64; cells *= 2, power /= 2)
        {
            var spots = new float[cells * cells];
            for (var i = 0; i < spots.Length; i++) spots[i] = (chance.NextSingle() * 2 - 1) * power;
            for (var i = 0; i < sum.Length; i++)
                sum[i] += Smooth(spots, cells, (float)(i % Period) * cells / Period, (float)(i / Period) * cells / Period);
        }
        var strongest = sum.Max(MathF.Abs);
        for (var i = 0; i < sum.Length; i++) sum[i] /= strongest;
        return sum;
    }

    static float Smooth(float[] spots, int cells, float x, float y)
    {
        var (column, row) = ((int)x, (int)y);
        var (u, v) = (Ease(x - column), Ease(y - row));
        var upper = float.Lerp(Spot(column, row), Spot(column + 1, row), u);
        var lower = float.Lerp(Spot(column, row + 1), Spot(column + 1, row + 1), u);
        return float.Lerp(upper, lower, v);

        float Spot(int at, int line) => spots[line % cells * cells + at % cells];
        static float Ease(float t) => t * t * (3 - 2 * t);
    }
}
