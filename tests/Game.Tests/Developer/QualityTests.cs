/*
 * Starts a whole game through the Computer helper and checks which level of Drawing.Quality it
 * settles on for a given frame time. The speed is normally measured behind the menu by FPSTester;
 * a player who leaves for the level too soon is measured there by FirstLevelWatch instead. The
 * tests wait until the one or the other has ended, and only then read the level.
 */
namespace Fenholt.Tests;

public class QualityTests
{
    [Fact]
    public void The_speed_test_ignores_a_pause_of_the_computer()
    {
        using var computer = new Computer { HasPlayer = true };
        computer.StartToMenu();
        computer.Game.Run(3);
        // One step of four seconds stands for the pause. The highest level must still come out, so
        // a single long frame may not count.
        computer.World.Step(4);
        computer.RunUntil(() => !computer.World.Scenes.Find<FPSTester>()!.Testing);
        Assert.Equal(Drawing.QualityLevels.Count - 1, computer.World.Drawing.Quality);
    }

    [Theory]
    [InlineData(12, false, 0)]
    [InlineData(60, false, 4)]
    [InlineData(60, true, 1)]
    public void The_first_level_measures_the_speed_if_the_player_left_the_menu_early(int framesASecond, bool drawsInSoftware, int level)
    {
        using var computer = new Computer { HasPlayer = true, Frame = 1f / framesASecond };
        computer.Start();
        computer.Game.Host.Display.DrawsInSoftware = drawsInSoftware;
        computer.RunUntil(() => computer.Scene == SceneNames.Menu);
        computer.Game.GoTo(SceneNames.Level);
        computer.RunUntil(() => !computer.World.Scenes.Lasting.Find<FirstLevelWatch>(includeInactive: true)!.Enabled);
        Assert.Equal(level, computer.World.Drawing.Quality);
    }

    [Theory]
    [InlineData(60, false, 4)]
    [InlineData(25, false, 1)]
    [InlineData(60, true, 1)]
    public void The_first_start_finds_the_quality_that_suits_the_computer(int framesASecond, bool drawsInSoftware, int level)
    {
        using var computer = new Computer { HasPlayer = true, Frame = 1f / framesASecond };
        computer.StartToMenu();
        computer.Game.Host.Display.DrawsInSoftware = drawsInSoftware;
        // The test runs behind the menu, so that the player does not wait for it.
        Assert.True(Tester().Testing);
        computer.RunUntil(() => !Tester().Testing);
        Assert.Equal((level, level), (Level(), computer.World.Container.Resolve<SettingsUI>()._qualities.Value));

        computer.StartToMenu();
        // The result is kept, so the second start has the level at once and no test is running.
        Assert.Equal((level, false), (Level(), Tester().Testing));

        // A choice by hand must outlive the restart: the next start keeps 2 instead of the
        // measured level.
        computer.World.Container.Resolve<SettingsUI>()._qualities.Value = 2;
        computer.StartToMenu();
        Assert.Equal(2, Level());

        int Level() => computer.World.Drawing.Quality;
        FPSTester Tester() => computer.World.Scenes.Find<FPSTester>()!;
    }
}
