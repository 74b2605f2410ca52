/*
 * Checks the design tables of talents, perks and rarities against the draw numbers and the art.
 */
namespace Fenholt.Tests;

public class DesignTests
{
    /// <summary>
    /// Assert.Single rejects gaps as well as overlaps between the ranges.
    /// </summary>
    [Fact]
    public void Every_number_of_an_unweighted_draw_stands_for_one_rarity() =>
        Assert.All(Enumerable.Range(1, 99), static number => Assert.Single(RarityDesigns.All, rarity => rarity.IsNumberInRange(number)));

    [Fact]
    public void Talents_perks_and_rarities_have_their_pictures()
    {
        var art = TestRun.OpenArt();
        // The lookup is the check: a picture fails when art.Sprite throws.
        Assert.All(
            [
                .. TalentDesigns.All.Select(static talent => talent.skillSprite), .. PerkDesigns.All.Select(static perk => perk.perkSprite),
                .. RarityDesigns.All.SelectMany(static rarity => new[] { rarity.background, rarity.damper }),
            ],
            picture => art.Sprite(picture));
    }
}
