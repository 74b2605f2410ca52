namespace Fenholt.Tests;

/// <summary>The ways that lead past the map: back to the main menu, and into the same day again.</summary>
public class WaysByNumberTests
{
    [Fact]
    public void A_day_can_be_begun_again_and_left_for_the_main_menu()
    {
        using var game = new PlayedGame(day: 2);
        game.User.dataAccessor.SetInitTrue();
        var loader = game.World.Scenes.Find<SceneLoaderService>()!;
        var fortune = game.World.Scenes.Lasting.Find<UserInterface>()!.userInterface;
        game.GoToHour(11);
        var before = game.Scene;

        game.Scene.Find<PauseMenu>()!.OpenMenu();
        game.Scene.Find<MainSceneRestartButton>()!.RestartMainScene();
        Assert.True(Arrive(SceneNames.Level));
        Assert.False(game.World.Time.IsPaused);
        Assert.Equal((true, 2), (fortune.Active, game.Try.day_num));
        Assert.InRange(game.Scene.Find<DayNightCycle>()!.dayTime.ToHours(ignoreDays: true), 5, 8);

        game.GoToHour(13);
        game.Scene.Find<PauseMenu>()!.OpenMenu();
        game.Scene.Find<PauseToMenuButton>()!.OnClick();
        Assert.True(Arrive(SceneNames.Menu));
        Assert.False(fortune.Active);

        // The day that was left goes on.
        game.Scene.Find<MainMenuVeiw>()!.PlayButtonClicked();
        Assert.True(Arrive(SceneNames.Meta));
        Assert.True(fortune.Active);
        game.Scene.Find<LevelManager>()!.StartDay();
        Assert.True(Arrive(SceneNames.Level));
        Assert.InRange(game.Scene.Find<DayNightCycle>()!.dayTime.ToHours(ignoreDays: true), 13, 13.5f);

        bool Arrive(string scene)
        {
            for (var left = 30f; left > 0 && !(game.IsIn(scene) && !loader.sceneIsLoading && game.Scene != before); left -= 0.1f) game.Run(0.1f);
            var isNew = game.Scene != before;
            before = game.Scene;
            return isNew && game.IsIn(scene) && !loader.sceneIsLoading;
        }
    }
}
