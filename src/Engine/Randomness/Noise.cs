/*
 * Computes two-dimensional gradient noise without stored state: At finds the grid cell around a
 * point, Slope derives a direction for each corner from a hash of its coordinates, and Mix blends
 * the four results.
 */
namespace Fenholt.Engine;

/// <summary>Smooth gradient noise from 0 to 1, the same for the same point in every run.</summary>
public static class Noise
{
    public static float At(float x, float y)
    {
        var (cellX, cellY) = (MathF.Floor(x), MathF.Floor(y));
        var (u, v) = (x - cellX, y - cellY);
        var (ix, iy) = ((int)cellX, (int)cellY);
        var lower = Mix(Slope(ix, iy, u, v), Slope(ix + 1, iy, u - 1, v), Smooth(u));
        var upper = Mix(Slope(ix, iy + 1, u, v - 1), Slope(ix + 1, iy + 1, u - 1, v - 1), Smooth(u));
        // With slopes of length 1 the blend stays within about ±0.7071, and 0.7071 * 0.7071 + 0.5
        // is 1. The clamp absorbs rounding.
        return Math.Clamp(Mix(lower, upper, Smooth(v)) * 0.70710678f + 0.5f, 0, 1);
    }

    static float Slope(int cellX, int cellY, float x, float y)
    {
        var hash = (uint)(cellX * 374761393 + cellY * 668265263);
        hash = (hash ^ (hash >> 13)) * 1274126177;
        var (sin, cos) = MathF.SinCos((hash ^ (hash >> 16)) / (float)uint.MaxValue * MathF.Tau);
        return cos * x + sin * y;
    }

    static float Smooth(float t) => t * t * t * (t * (t * 6 - 15) + 10);
    static float Mix(float a, float b, float t) => a + (b - a) * t;
}
