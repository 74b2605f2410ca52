using System.Runtime.InteropServices;

namespace Fenholt.Engine;

/// <summary>How a picture is coloured.</summary>
public struct Paint()
{
    /// <summary>Multiplies the picture.</summary>
    public Color Tint = Color.White;

    /// <summary>Covers the picture's own colours. With alpha 1, it replaces them completely.</summary>
    public Color Cover = Color.Clear;

    public float Opacity = 1;

    /// <summary>Brightness; 1 is the normal look.</summary>
    public float Glow = 1;

    /// <summary>How much the scene's light affects it. 0: it is always fully bright.</summary>
    public float Lit = 1;

    /// <summary>How much it adds to the bloom.</summary>
    public float Bloom = 0;

    /// <summary>1 adds its light to the background instead of covering it.</summary>
    public float Additive = 0;

    /// <summary>How much it fades into the haze.</summary>
    public float Haze = 0;
}

/// <summary>
/// A <see cref="Paint"/> packed for a vertex. Every effect is expressed by one formula,
/// picture * multiply * light + coverage * add, so that the whole scene needs a single shader.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public readonly struct Ink
{
    /// <summary>The scale of the stored multiplier: 65535 stands for 4.</summary>
    const float Steps = 65535 / 4f;

    readonly ushort _red, _green, _blue, _cover;
    readonly byte _addRed, _addGreen, _addBlue, _lowPlace;
    readonly byte _page, _lit, _bloom, _highPlace;

    /// <param name="paint">The picture's own values.</param>
    /// <param name="ambient">Light that the shader does not add.</param>
    /// <param name="haze">The colour of the haze.</param>
    public Ink(in Paint paint, Color ambient, Color haze)
    {
        var alpha = Math.Clamp(paint.Tint.A * paint.Opacity, 0, 1);
        var covered = Math.Clamp(paint.Cover.A, 0, 1);
        var clear = 1 - paint.Haze;
        var own = (1 - covered) * paint.Glow * clear * alpha;
        var over = covered * clear * alpha;
        var air = paint.Haze * alpha;
        _red = Step(paint.Tint.R * ambient.R * own);
        _green = Step(paint.Tint.G * ambient.G * own);
        _blue = Step(paint.Tint.B * ambient.B * own);
        _cover = Step(alpha * (1 - paint.Additive));
        _addRed = Byte(paint.Cover.R * over + haze.R * air);
        _addGreen = Byte(paint.Cover.G * over + haze.G * air);
        _addBlue = Byte(paint.Cover.B * over + haze.B * air);
        _lit = Byte(paint.Lit);
        _bloom = Byte(paint.Bloom);
    }

    Ink(in Ink from, in Ink to, float t)
    {
        this = from;
        _red = (ushort)float.Lerp(from._red, to._red, t);
        _green = (ushort)float.Lerp(from._green, to._green, t);
        _blue = (ushort)float.Lerp(from._blue, to._blue, t);
        _addRed = (byte)float.Lerp(from._addRed, to._addRed, t);
        _addGreen = (byte)float.Lerp(from._addGreen, to._addGreen, t);
        _addBlue = (byte)float.Lerp(from._addBlue, to._addBlue, t);
    }

    Ink(in Ink ink, int page)
    {
        this = ink;
        _page = (byte)page;
    }

    Ink(ushort cover, byte red, byte green, byte blue, byte page)
    {
        _cover = cover;
        (_addRed, _addGreen, _addBlue, _page) = (red, green, blue, page);
    }

    Ink(in Ink ink, byte lowPlace, byte highPlace)
    {
        this = ink;
        (_lowPlace, _highPlace) = (lowPlace, highPlace);
    }

    /// <summary>Whether it is opaque wherever its picture is.</summary>
    internal bool IsSolid => _cover == Step(1);
    internal bool Blooms => _bloom > 0;
    internal Ink OnPage(int page) => new(this, page);

    /// <summary>For opaque pieces, which are drawn first: how many quads are behind them.</summary>
    internal Ink InFrontOf(int quads) => new(this, (byte)quads, (byte)(quads >> 8));

    internal Ink Toward(in Ink other, float share) => new(this, other, share);

    /// <summary>The same shape, filled with one colour.</summary>
    internal Ink Silhouette(Color color)
    {
        var share = _cover / Steps;
        return new Ink(_cover, Byte(color.R * share), Byte(color.G * share), Byte(color.B * share), _page);
    }

    static ushort Step(float value) => (ushort)Math.Clamp(value * Steps + 0.5f, 0, 65535);
    static byte Byte(float value) => (byte)Math.Clamp(value * 255 + 0.5f, 0, 255);
}
