namespace Fenholt.Developer;

/// <summary>Converts sizes that are the same in centimetres on every screen.</summary>
public static class GUIUtilities
{
    const float CentimetresInInch = 2.54f;

    public static int CmToPixels(this Display display, float cm) => (int)MathF.Round(cm / CentimetresInInch * display.DotsPerInch, MidpointRounding.ToEven);
    public static float PixelsToCm(this Display display, float pixels) => pixels / display.DotsPerInch * CentimetresInInch;
}
