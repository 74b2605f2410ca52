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
        Assert.Equal((level, level), (Level(), computer.World.Container.Resolve<SettingsUI>()._qualities.Value));

        // It lasts five seconds, which nobody waits twice.
        computer.StartToMenu();
        Assert.Equal(level, Level());
        Assert.InRange(computer.World.Time.Now, 0, 5);

        computer.World.Container.Resolve<SettingsUI>()._qualities.Value = 2;
        computer.StartToMenu();
        Assert.Equal(2, Level());

        int Level() => computer.World.Drawing.Quality;
    }
}
