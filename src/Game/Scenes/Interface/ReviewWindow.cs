/*
 * Builds the rating window as a scroll with a question and a row of stars, joined by
 * ReviewProcessingInApp. The scroll is destroyed when it closes, so another request needs another
 * Build.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Asks the player for a rating from one to five stars.</summary>
static class ReviewWindow
{
    const int Stars = 5;

    public static SceneObject Build()
    {
        var question = Text(
            new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -22), Size = new(640, 168) },
            Phrase.Of("review.question"),
            Look.Body,
            TextAlign.Center);
        var stars = Enumerable.Range(0, Stars).Select(Star).ToArray();
        // Made before the sheet, which selects the last of these buttons, the fifth star, first.
        var rating = new SelectRating { starButtons = [.. stars.Select(static star => star.Require<Button>())] };
        var thanks = new ThanksForReview { question = question.Require<Label>() };
        var screen = Screen("Review", ScreenOrder.Menu, Backdrop());
        // The open scroll is 180 + 260 = 440 high.
        var sheet = new ScrollSheet
        {
            Place = new UIRect { Size = new(760, ScrollSheet.Rolled) }, Length = 260, IsMadeAnew = true, First = rating.starButtons[^1],
        };
        var scroll = sheet.LayOn(screen, [question, .. stars]);
        screen.Add(rating);
        screen.Add(thanks);
        screen.Add(new ReviewProcessingInApp { selectRating = rating, scrollModal = scroll, reviewManager = thanks });
        return screen;
    }

    /// <summary>
    /// Stars / 2 is a whole-number division and gives 2, so the stars lie at -240, -120, 0, 120 and
    /// 240. An even count would stand off centre.
    /// </summary>
    static SceneObject Star(int star) => Pressable(
        new UIRect { AnchoredPosition = new((star - Stars / 2) * 120, -68), Size = new(108, 108) }, "interface/star");
}
