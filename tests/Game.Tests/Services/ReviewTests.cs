/*
 * Opens a saved page and checks that the request for a rating appears, colours as many stars as
 * were chosen, thanks the player from three stars on, closes itself and does not return.
 */
namespace Fenholt.Tests;

public class ReviewTests
{
    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void The_player_is_asked_for_a_rating_once_on_the_sixth_day(int stars, bool isThanked)
    {
        using var page = new OpenPage("map-later");
        Assert.Null(page.World.Scenes.Find<SelectRating>());
        page.Run(2);
        var (rating, question) = (page.Find<SelectRating>(), page.Find<ThanksForReview>().question);

        // Stars count from 1 and buttons from 0.
        page.Click(rating.starButtons[stars - 1]);
        Assert.Equal(stars, rating.starButtons.Count(star => star.Require<Image>().Color == rating.selectColor));
        Assert.Equal(isThanked, question.Text.StartsWith("Thank you", StringComparison.Ordinal));
        page.Run(4);
        Assert.True(rating.IsDestroyed);

        page.Find<ReviewCreator>().CreateReview(page.World.Container);
        Assert.Null(page.World.Scenes.Find<SelectRating>());
    }
}
