namespace Fenholt.Tests;

/// <summary>What the player has been told he has, he has, however the game ends.</summary>
public sealed class KilledGameTests : IDisposable
{
    readonly Computer _computer = new();

    public void Dispose() => _computer.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Settings_count_at_once_even_where_the_village_may_not_be_saved(bool isInLevel)
    {
        _computer.StartToMenu();
        if (isInLevel) _computer.User.saving.ProhibitDataSaving();
        _computer.User.getUserSettings().music_volume = AudioMixer.Silence;
        if (isInLevel) _computer.Quit();
        else _computer.Kill();

        _computer.StartToMenu();
        Assert.Equal(AudioMixer.Silence, _computer.User.getUserSettings().music_volume);
        Assert.Equal(AudioMixer.Silence, _computer.World.Audio.GetVolume(SoundGroups.Music));
    }

    [Fact]
    public void Gifts_and_purchases_are_saved_with_the_frame()
    {
        _computer.StartToMenu();
        _computer.User.resources.tryIncreaseResourceCount("gems", 3);
        _computer.User.resources.tryDecreaseResourceCount("coins", 20);
        _computer.Game.Run(0.02f);
        _computer.Kill();

        _computer.StartToMenu();
        Assert.Equal((13, 30), (_computer.User.resources.tryGetResourceCount("gems"), _computer.Coins));
    }
}
