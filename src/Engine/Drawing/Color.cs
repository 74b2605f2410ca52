/*
 * Keeps a colour as four floats and does the arithmetic on it, with each operation returning a new
 * value. Products and blends leave channels above 1 as they are, so bright light survives a chain
 * of them until Clamped cuts it. Hex relies on TryHex and turns its false into an exception.
 */
using System.Globalization;

namespace Fenholt.Engine;

/// <summary>Channels from 0 to 1 with straight alpha. Values above 1 are brighter than white.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);
    public static readonly Color Red = new(1, 0, 0);
    public static readonly Color Green = new(0, 1, 0);

    /// <summary>Reads "#rgb", "#rrggbb" or "#rrggbbaa".</summary>
    public static Color Hex(string text) =>
        TryHex(text, out var color) ? color : throw new FormatException($"\"{text}\" is not a colour");

    public static bool TryHex(ReadOnlySpan<char> text, out Color color)
    {
        // A failed parse leaves the caller with white.
        color = White;
        // The lengths include the '#'. At most eight digits remain, which just fit a uint.
        if (text.Length is not (4 or 7 or 9) || text[0] != '#') return false;
        if (!uint.TryParse(text[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits)) return false;
        if (text.Length == 4)
        {
            // One digit spans 0 to 15: "#f80" gives 15, 8 and 0, so about (1, 0.53, 0).
            color = new Color((bits >> 8) / 15f, (bits >> 4 & 15) / 15f, (bits & 15) / 15f);
            return true;
        }
        // Appends an opaque alpha, so that six digits unpack like eight: 24141a becomes 24141aff.
        if (text.Length == 7) bits = bits << 8 | 255;
        color = new Color((bits >> 24) / 255f, (bits >> 16 & 255) / 255f, (bits >> 8 & 255) / 255f, (bits & 255) / 255f);
        return true;
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"({R:0.###}, {G:0.###}, {B:0.###}, {A:0.###})");

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public Color Clamped => new(Math.Clamp(R, 0, 1), Math.Clamp(G, 0, 1), Math.Clamp(B, 0, 1), Math.Clamp(A, 0, 1));

    public static Color Lerp(Color from, Color to, float t)
    {
        // Limits the share, not the channels, so a blend never overshoots its two ends.
        t = Math.Clamp(t, 0, 1);
        return new Color(
            from.R + (to.R - from.R) * t,
            from.G + (to.G - from.G) * t,
            from.B + (to.B - from.B) * t,
            from.A + (to.A - from.A) * t);
    }

    /// <summary>
    /// Multiplies alpha too, unlike the product with a number.
    /// </summary>
    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>Changes the brightness, but not alpha.</summary>
    public static Color operator *(Color color, float factor) =>
        new(color.R * factor, color.G * factor, color.B * factor, color.A);
}
