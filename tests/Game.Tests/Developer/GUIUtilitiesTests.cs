/*
 * Checks centimetres / 2.54 * dots per inch: 2 cm at 160 give 125.98, hence 126.
 */
namespace Fenholt.Tests;

public class GUIUtilitiesTests
{
    [Theory]
    [InlineData(2, 160, 126)]
    [InlineData(0.025f, 254, 2)] // Halves are rounded to the even neighbour.
    [InlineData(0.035f, 254, 4)]
    public void Centimetres_convert_to_whole_pixels(float cm, float dotsPerInch, int pixels) =>
        Assert.Equal(pixels, new Display { DotsPerInch = dotsPerInch }.CmToPixels(cm));
}
