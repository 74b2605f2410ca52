/*
 * Compares the parts that animation clips move with the parts drawn in the figures that use them.
 * PartsOf reads the group ids from each figure's SVG, and a clip fails if it names a part outside
 * that set.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace Fenholt.Tests;

public class ClipTests
{
    static readonly ArtLibrary s_art = TestRun.OpenArt();

    [Theory]
    [InlineData(typeof(PigClips), "pig,hero,archer")]
    [InlineData(typeof(ZombieClips), "zombie,zombie-fast")]
    [InlineData(typeof(JuggernautClips), "juggernaut")]
    [InlineData(typeof(BatClips), "bat")]
    [InlineData(typeof(VampireClips), "vampire,vampire-lying")]
    [InlineData(typeof(SpiderClips), "zombie-spider")]
    [InlineData(typeof(SpiderMotherClips), "spider-mother")]
    [InlineData(typeof(MiniSpiderClips), "mini-spider")]
    [InlineData(typeof(ExplodeSpiderClips), "explode-spider")]
    public void Clips_move_only_parts_that_their_figures_have(Type table, string figures)
    {
        // Figures sharing a table are pooled, so a part needs to exist in just one of them.
        var parts = figures.Split(',').SelectMany(PartsOf).Append("root").ToHashSet();
        foreach (var clip in ClipGallery.ClipsOf(table))
            Assert.Empty(clip.Parts.Except(parts));
    }

    static IEnumerable<string> PartsOf(string figure) =>
        Regex.Matches(Encoding.UTF8.GetString(s_art.Files.Read($"figures/{figure}.svg")!), "<g id=\"([^\"]+)\"").Select(match => match.Groups[1].Value);
}
