/*
 * Takes the focus from the game during the night and checks that the village stands still, with
 * the bag open or closed. The state is compared as a text made of the hour and the health and
 * place of the entities.
 */
namespace Fenholt.Tests;

public class PauseWhenAwayTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_game_pauses_when_the_player_switches_to_another_program(bool looksIntoBag)
    {
        using var page = new OpenPage(SceneNames.Level);
        page.Game.GoToHour(19);
        var cycle = page.Find<DayNightCycle>();
        if (looksIntoBag) page.Tap(Key.I);
        page.World.TellFocus(false);
        page.Run(0.1f);
        var before = Village();
        page.Run(60);
        // Getting the focus back must not resume the game by itself. The village changes again
        // only after Escape.
        page.World.TellFocus(true);
        page.Run(1);
        Assert.Equal(before, Village());

        page.Tap(Key.Escape);
        page.Run(5);
        Assert.NotEqual(before, Village());
        Assert.True(page.Find<GameUIController>().gameplayCanvas.Active);

        string Village() => string.Join(' ', page.World.Scenes.Active.FindAll<BaseEntity>()
            .Select(static one => $"{one.Health} {one.Position.X}").Prepend($"{cycle.dayTime.ToHours(ignoreDays: true)}"));
    }
}
