namespace Fenholt.Tests;

public sealed class RestoreOfferTests
{
    [Theory]
    [InlineData(true, Building.State.Idle)]
    [InlineData(false, Building.State.Destroyed)]
    public void The_first_wall_that_falls_can_be_put_up_again_once_a_day(bool accepts, Building.State left)
    {
        using var level = new Village(village => village.Try.day_num = 1);
        level.Run(1);
        Fall("barricade-left-1");
        Assert.True(level.World.Time.IsPaused && level.Question.Object.Active);
        Assert.Equal("Our left wall has fallen.\nShall it stand again? Once a day it is free.", level.Question.textDisplay.Text);

        // A stray key or click does not throw it away.
        Assert.Equal((false, false), (level.Question.CloseButton.Object.Active, level.Question.OutsideModalButton.IsUsable));
        level.World.Input.Tap(Key.Enter);
        level.World.Step(TestLevel.Frame);
        Assert.True(level.Question.Object.Active);

        (accepts ? level.Question.YesButton : level.Question.NoButton).onClick.Invoke();
        level.World.Step(TestLevel.Frame);
        Assert.Equal((left, 1, false), (level.Town["barricade-left-1"].state, level.World.Time.Scale, level.Question.Object.Active));

        Fall("barricade-right-1");
        Assert.False(level.World.Time.IsPaused);
        Assert.Equal(Building.State.Destroyed, level.Town["barricade-right-1"].state);

        void Fall(string id)
        {
            level.Town[id].ReceiveDamage(99999, DamageType.Crushing);
            level.World.Run(0.1f);
        }
    }

    /// <summary>It would stand again after the village has been saved, and lie in ruins in the morning.</summary>
    [Fact]
    public void Nobody_is_asked_about_a_wall_that_falls_as_the_day_is_won()
    {
        using var level = new Village(village => village.Try.day_num = 1);
        level.Run(1);
        level.Town["barricade-left-1"].ReceiveDamage(99999, DamageType.Crushing);
        level.Rules.Outcome.invokeWin();
        level.World.Run(1);
        Assert.False(level.Question.Object.Active);
    }
}
