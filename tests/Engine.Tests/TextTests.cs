/*
 * Tests the composing of accented letters and the layout of text with tags, line breaks and long
 * words. The layout tests go through Lay, which sets a text at size 20 and compares results by
 * letter count and size instead of by pixels, so the atlas need not keep any.
 */
using System.Numerics;
using System.Text;
using SkiaSharp;

namespace Fenholt.Engine.Tests;

public class TextTests
{
    readonly FontBook _fonts = new(new Atlas { KeepsPixels = false }, folder: null);

    [Theory]
    [InlineData('ż', 'z')]
    [InlineData('Ć', 'C')]
    [InlineData('ą', 'a')]
    public void A_letter_that_the_font_lacks_is_composed_of_the_plain_letter_and_an_accent(char letter, char plain)
    {
        using var font = new SKFont(new Typefaces(folder: null).Main, 100);
        using var whole = AccentedLetters.Draw(font, new Rune(letter));
        using var body = font.GetTextPath($"{plain}");
        var (all, own) = (whole.Bounds, body.Bounds);
        // The accent must not widen the letter, or the spacing of a word would change with it.
        Assert.Equal((own.Left, own.Right), (all.Left, all.Right));
        Assert.InRange(all.Height / own.Height, 1.2f, 1.7f);
        // In Skia y grows downwards, so a larger bottom means that something hangs below the
        // letter. Of these three, that is true of the tail of ą alone.
        Assert.Equal(letter == 'ą', all.Bottom > own.Bottom);
    }

    [Theory]
    [InlineData("plain", 5)]
    [InlineData("12% <size=105%>></size> <color=green>13%</color>", 7)]
    [InlineData("a < b <unknown> c", 13)]
    [InlineData("<color=#6BFCFF>x</color></color></size>y", 2)]
    [InlineData("<color=nonsense>x", 17)]
    public void Only_known_tags_are_removed(string text, int letters) => Assert.Equal(letters, Lay(text).Length);

    [Fact]
    public void Lines_break_between_words()
    {
        var whole = Lay("one two three");
        var broken = Lay("one two three", whole.Size.X * 0.7f);
        // At 70% of the full width the third word moves down. Equal sizes also show that the space
        // at the break adds no width.
        Assert.Equal(Lay("one two\nthree").Size, broken.Size);
        Assert.Equal(whole.Length, broken.Length);
    }

    [Fact]
    public void A_word_that_is_longer_than_a_line_breaks()
    {
        var width = Lay("wwww").Size.X;
        // The word has ten letters and the line holds four, so it must be split; the small margin
        // absorbs rounding.
        Assert.InRange(Lay("wwwwwwwwww", width).Size.X, 1, width + 0.01f);
    }

    /// <summary>A label shrinks long words of a translation instead of breaking them.</summary>
    [Fact]
    public void A_layout_reports_words_that_are_longer_than_a_line()
    {
        var width = Lay("wwww").Size.X;
        Assert.False(Lay("wwww wwww", width + 1).BreaksWords);
        Assert.True(Lay("ww wwwww", width).BreaksWords);
    }

    /// <summary>
    /// A width of 0 sets no limit, which the tests use to measure a text on a single line.
    /// </summary>
    TextLayout Lay(string text, float width = 0)
    {
        var layout = new TextLayout(_fonts);
        layout.Set(text, new TextStyle { Size = 20, Width = width });
        return layout;
    }
}
