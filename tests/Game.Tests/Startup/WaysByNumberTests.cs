/*
 * Plays a GameSession on a temporary data folder and uses the buttons of the pause menu. The local
 * variable before holds the scene in which the next buttons are looked up, and Arrive replaces it
 * after each change of scene.
 */
using Fenholt.Practice;

namespace Fenholt.Tests;

/// <summary>Restarts the day on the practice field, and returns to its menu.</summary>
public class WaysByNumberTests
{
    [Fact]
    public void The_day_on_the_practice_field_can_be_restarted_and_left()
    {
        using var folder = new TempFolder();
        using var game = new GameSession(new GameSetup { DataFolder = folder.Path, Seed = 1 });
        game.GoTo(SceneNames.Practice);
        var loader = game.World.Scenes.Find<SceneLoaderService>()!;
        var before = game.World.Scenes.Active;
        // Moves the clock well past the morning, so that an hour between 5 and 8 later proves the
        // restart.
        game.GoToHour(11);

        before.Find<PauseMenu>()!.OpenMenu();
        before.Find<MainSceneRestartButton>()!.RestartMainScene();
        Assert.True(Arrive(SceneNames.Practice));
        Assert.False(game.World.Time.IsPaused);
        Assert.InRange(before.Find<DayNightCycle>()!.dayTime.ToHours(ignoreDays: true), 5, 8);

        before.Find<PauseMenu>()!.OpenMenu();
        before.Find<PauseToMenuButton>()!.OnClick();
        Assert.True(Arrive(SceneNames.OldMenu));

        bool Arrive(string scene)
        {
            for (var left = 30f; left > 0 && !IsThere(); left -= 0.1f) game.Run(0.1f);
            var isThere = IsThere();
            before = game.World.Scenes.Active;
            return isThere;

            // A restart opens a scene of the same name, so only the comparison with the previous
            // scene shows that it is a new one.
            bool IsThere() => game.World.Scenes.Open is [var only] && only.Name == scene && only != before && !loader.sceneIsLoading;
        }
    }
}
