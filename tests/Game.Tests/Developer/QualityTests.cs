namespace Fenholt.Tests;

public class QualityTests
{
    [Theory]
    [InlineData(60, false, 4)]
    [InlineData(25, false, 1)]
    [InlineData(60, true, 1)]
    public void The_first_start_finds_the_quality_that_suits_the_computer(int framesASecond, bool drawsInSoftware, int level)
    {
        using var computer = new Computer { HasPlayer = true, Frame = 1f / framesASecond };
        computer.StartToMenu();
        computer.Game.Host.Display.DrawsInSoftware = drawsInSoftware;
        // Beside the menu, so that nobody waits for it.
        Assert.True(Tester().Testing);
        computer.RunUntil(() => !Tester().Testing);
        Assert.Equal((level, level), (Level(), computer.World.Container.Resolve<SettingsUI>()._qualities.Value));

        computer.StartToMenu();
        Assert.Equal((level, false), (Level(), Tester().Testing));

        computer.World.Container.Resolve<SettingsUI>()._qualities.Value = 2;
        computer.StartToMenu();
        Assert.Equal(2, Level());

        int Level() => computer.World.Drawing.Quality;
        FPSTester Tester() => computer.World.Scenes.Find<FPSTester>()!;
    }
}
