/*
 * Checks the offer to restore a fallen barricade: it pauses the game, comes once a day and is not
 * made once the day is won. The tests knock walls down with huge damage, run the world for a
 * moment and look at the question window and at the state of the wall.
 */
namespace Fenholt.Tests;

public sealed class RestoreOfferTests
{
    [Theory]
    [InlineData("yes", Building.State.Idle)]
    [InlineData("no", Building.State.Destroyed)]
    [InlineData("close", Building.State.Destroyed)]
    [InlineData("outside", Building.State.Destroyed)]
    public void The_first_wall_that_falls_can_be_restored_once_a_day(string answer, Building.State left)
    {
        using var level = new Village(village => village.Try.day_num = 1);
        level.Run(1);
        Fall("barricade-left-1");
        Assert.True(level.World.Time.IsPaused && level.Question.Object.Active);
        Assert.Equal("Your furthest left barricade has fallen.\nDo you want to restore it?", level.Question.textDisplay.Text);

        // A key press that was meant for the fight does not answer the question.
        level.World.Input.Tap(Key.Enter);
        level.World.Step(TestLevel.Frame);
        Assert.True(level.Question.Object.Active);

        var (question, buttons) = (level.Question, new Dictionary<string, Button>());
        (buttons["yes"], buttons["no"], buttons["close"], buttons["outside"]) =
            (question.YesButton, question.NoButton, question.CloseButton, question.OutsideModalButton);
        // Invoking onClick skips the check whether a player could press the button, so that is
        // asked here.
        Assert.True(buttons[answer].IsUsable);
        buttons[answer].onClick.Invoke();
        level.World.Step(TestLevel.Frame);
        // The time runs again after each answer, but only yes brings the wall back.
        Assert.Equal((left, 1, false), (level.Town["barricade-left-1"].state, level.World.Time.Scale, level.Question.Object.Active));

        Fall("barricade-right-1");
        // The one offer is used up whatever the first answer was, so the second wall stays a ruin
        // and nothing pauses.
        Assert.False(level.World.Time.IsPaused);
        Assert.Equal(Building.State.Destroyed, level.Town["barricade-right-1"].state);

        void Fall(string id)
        {
            level.Town[id].ReceiveDamage(99999, DamageType.Crushing);
            // Runs the world itself and leaves the question open for the test to answer.
            level.World.Run(0.1f);
        }
    }

    /// <summary>The village has already been saved with the ruin, so a restored wall would be lost in the morning.</summary>
    [Fact]
    public void No_offer_is_made_for_a_wall_that_falls_when_the_day_is_won()
    {
        using var level = new Village(village => village.Try.day_num = 1);
        level.Run(1);
        level.Town["barricade-left-1"].ReceiveDamage(99999, DamageType.Crushing);
        // No step lies between the blow and the victory, so the rules meet both in the same frame.
        level.Rules.Outcome.invokeWin();
        level.World.Run(1);
        Assert.False(level.Question.Object.Active);
    }
}
