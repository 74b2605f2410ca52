/*
 * Checks for four kinds of text that hasty presses neither close it too early nor buy the offer
 * behind it. Show opens the text and returns a function that tells whether it is still there. The
 * test then presses the use key through three phases: while the text must stay, until it closes,
 * and just after it has gone. A last press after a rest has to buy something.
 */
namespace Fenholt.Tests;

/// <summary>A text appears while the hero stands at an offer, and the player presses the use key as fast as possible.</summary>
public sealed class ReadingTests
{
    const int DayWithoutLessons = 4, DayWithLessons = 1;

    [Theory]
    [InlineData("talk")]
    [InlineData("clip")]
    [InlineData("building")]
    [InlineData("lesson")]
    public void A_text_stays_long_enough_and_the_press_that_closes_it_buys_nothing(string what)
    {
        using var game = new NewcomersGame(what == "lesson" ? DayWithLessons : DayWithoutLessons);
        var purse = game.User.resources.getResource(DataStrings.Resources.coins)!;
        // The day's own speeches are finished first, or they would mix with the text under test.
        // In the lesson case the opening text is itself the one tested.
        if (what != "lesson") ReadAll();
        game.Find<Player>().movement.Position = new(TownValues.Hall, Landscape.Ground, 0);
        purse.value = 500;
        var isThere = Show();
        Assert.True(game.RunUntil(isThere, 3));

        // Six presses take about 0.6 seconds, which the text must survive. The next forty, about 4
        // seconds, have to close it.
        for (var presses = 0; presses < 6; presses++) Press();
        Assert.True(isThere());
        for (var presses = 0; presses < 40 && isThere(); presses++) Press();
        Assert.False(isThere());
        // A clip fades first.
        Assert.True(game.RunUntil(() => !game.Find<TutorialVideoController>().panel.Object.Active, 1));
        game.Run(0.7f);
        for (var presses = 0; presses < 4; presses++) Press();
        Assert.Equal(500, purse.value);
        game.Run(1);
        Press();
        // Shows that the offer was within reach all the time. Without this, the unchanged 500
        // above would prove nothing.
        Assert.NotEqual(500, purse.value);

        void Press()
        {
            game.World.Input.Tap(Key.F);
            game.Run(0.1f);
        }

        void ReadAll()
        {
            game.Run(2);
            for (var pages = 0; pages < 60 && (UseKey.IsTaken || game.Find<StoryTeller>().IsSpeaking); pages++) game.ReadOn();
        }

        Func<bool> Show()
        {
            var (story, clips) = (game.Find<StoryTeller>(), game.Find<TutorialVideoController>());
            switch (what)
            {
                case "talk":
                    // Kept in a variable because IsTelling is asked about the same array that was
                    // told.
                    ConversationLine[] lines = [new("You asked me.")];
                    story.Tell(lines, isAsked: true);
                    return () => story.IsTelling(lines);
                case "clip":
                    clips.ShowTutorial(new("clip", new("This is how."), new("clip", static () => new())));
                    return () => clips.ShowingTutorial;
                case "building":
                    var windows = game.Find<UI.GameUIController>();
                    windows.ShowBuildingInfo(game.World.Scenes.Active.FindAll<Building>().First(static place => MathF.Abs(place.Position.X) < 1));
                    return () => windows.buildingInfoCanvas!.window.Active;
                default:
                    return () => game.Told.Length > 0;
            }
        }
    }
}
