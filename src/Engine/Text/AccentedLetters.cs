using System.Text;
using SkiaSharp;

namespace Fenholt.Engine;

/// <summary>Letters that a font may lack, composed of a plain letter and an accent.</summary>
static class AccentedLetters
{
    const char Tail = '˛';

    /// <summary>Capitals are tall, so their accents are closer.</summary>
    const float RiseOfMark = 0.85f;

    static readonly Dictionary<Rune, (string Letter, string Mark)> s_parts =
        new[] { "ąa˛", "ćc´", "ęe˛", "śs´", "źz´", "żz˙", "ĄA˛", "ĆC´", "ĘE˛", "ŚS´", "ŹZ´", "ŻZ˙" }
            .ToDictionary(static x => new Rune(x[0]), static x => (x[1..2], x[2..]));

    public static bool Has(Rune letter) => s_parts.ContainsKey(letter);

    /// <summary>The plain letter, which has the same width.</summary>
    public static string Plain(Rune letter) => s_parts[letter].Letter;

    public static SKPath Draw(SKFont font, Rune letter)
    {
        var (plain, sign) = s_parts[letter];
        using var mark = font.GetTextPath(sign, SKPoint.Empty);
        using var body = font.GetTextPath(plain, SKPoint.Empty);
        var (own, place) = (mark.Bounds, body.Bounds);
        using var both = new SKPathBuilder();
        both.AddPath(body);
        if (sign[0] == Tail) both.AddPath(mark, place.Right - own.Right, 0);
        else both.AddPath(mark, place.MidX - own.MidX, (place.Top - TopOfSmall(font)) * RiseOfMark);
        return both.Detach();
    }

    static float TopOfSmall(SKFont font)
    {
        using var small = font.GetTextPath("x", SKPoint.Empty);
        return small.Bounds.Top;
    }
}
