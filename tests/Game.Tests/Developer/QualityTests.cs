namespace Fenholt.Tests;

public class QualityTests
{
    [Theory]
    [InlineData(60, 4)]
    [InlineData(25, 1)]
    public void The_first_start_finds_the_quality_that_suits_the_computer(int framesASecond, int level)
    {
        using var computer = new Computer { HasPlayer = true, Frame = 1f / framesASecond };
        computer.StartToMenu();
        // Beside the menu, which nobody waits for.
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
