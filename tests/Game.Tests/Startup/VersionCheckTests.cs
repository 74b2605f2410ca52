/*
 * Covers the conversion of config versions between text and number, and the reaction of the game
 * to versions named in the remote config. Publish writes that config to a file which the Device
 * reads, both at a start and during play. A test then runs the device until the matching modal is
 * active and presses its button. Published values stay in force until the next Publish, so later
 * starts in the same test see them too.
 */
namespace Fenholt.Tests;

public sealed class VersionCheckTests : IDisposable
{
    readonly Device _device = new();

    public void Dispose() => _device.Dispose();

    /// <summary>
    /// The number is the first part times 100 plus the second part, read as a whole number and not
    /// as a decimal fraction. So "1.5" equals "1.05", which is 105, and "2.150" gives 200 + 150 =
    /// 350. Text that does not fit, such as a second part of 1000, gives -1.
    /// </summary>
    [Theory]
    [InlineData("0.01", 1)]
    [InlineData("1.05", 105)]
    [InlineData("1.5", 105)]
    [InlineData("2.150", 350)]
    [InlineData("1.1000", -1)]
    [InlineData("1", -1)]
    [InlineData("1.", -1)]
    [InlineData("1,05", -1)]
    public void Config_versions_are_compared_as_numbers(string version, int number) =>
        Assert.Equal(number, ConfigsAndGameVersionsController.ConfigVerStringToInt(version));

    /// <summary>
    /// The second part is padded to two digits, so "1.5" would come back as "1.05".
    /// </summary>
    [Theory]
    [InlineData(1, "0.01")]
    [InlineData(105, "1.05")]
    [InlineData(250, "2.50")]
    public void Numbers_are_converted_back_to_config_versions(int number, string version) =>
        Assert.Equal(version, ConfigsAndGameVersionsController.ConfigVerIntToString(number));

    [Fact]
    public async Task An_outdated_game_can_only_be_closed()
    {
        Publish("""{ "game_version": "0.1.0" }""");
        var start = _device.BeginStart();
        _device.RunUntil(() => _device.Versions.gameVerIsNotActualModal.Object.Active);
        // Without a press of the button the start must never complete, however long the game runs
        // on.
        _device.Run(60);
        Assert.Equal((false, true), (start.IsCompleted, _device.World.Time.IsPaused));

        _device.Do(_device.Versions.gameVerIsNotActualModal.ButtonClicked);
        Assert.Equal((true, false), (_device.Host.WantsToQuit, _device.Host.WantsToRestart));

        // A version that cannot be read must not lock the player out.
        Publish("""{ "game_version": "soon" }""");
        Assert.Equal(OperationEndStatus.Success, (await _device.Start()).Status);
    }

    [Fact]
    public async Task An_outdated_save_is_moved_aside_after_a_confirmation()
    {
        // Two players leave two saves, so that the last check finds one besides the current save.
        _device.Player = "Ann";
        await _device.Start();
        _device.Player = "Bob";
        await _device.Start();
        Publish("""{ "config_version": "0.05" }""");
        var start = _device.BeginStart();
        var modal = _device.Versions.localConfigVersionIsNotActualModal;
        _device.RunUntil(() => modal.Object.Active);
        Assert.True(File.Exists(_device.SavePath));

        _device.Do(modal.ButtonClicked);
        _device.RunUntil(() => start.IsCompleted);

        // The local version ends one step above the published one: 0.05 leads to 0.06, and 0.09 in
        // the next test to 0.10.
        Assert.Equal((OperationEndStatus.Success, "0.06"), (await start, _device.Versions.localConfigVersion));
        Assert.Equal((false, false), (modal.Object.Active, _device.World.Time.IsPaused));
        Assert.True(File.Exists(_device.SavePath + ".bak-1"));
        // The saves of other players on this computer are outdated as well.
        Assert.Single(Directory.GetFiles(Path.GetDirectoryName(_device.SavePath)!, "UserData.txt.player-*"), SafeFile.IsAside);
    }

    [Fact]
    public async Task A_new_config_version_during_play_resets_and_restarts_the_game()
    {
        await _device.Start();
        var modal = _device.Versions.localConfigVersionIsNotActualModal;
        Publish("""{ "game_version": "0.0.1" }""");
        // Waits until the value has arrived; otherwise the check for a closed modal would pass too
        // early.
        _device.RunUntil(() => _device.RemoteConfig.AppVersion == "0.0.1");
        Assert.False(modal.Object.Active);
        Publish("""{ "config_version": "unreadable" }""");
        _device.RunUntil(() => _device.RemoteConfig.ConfigVersion == "unreadable");
        Assert.False(modal.Object.Active);

        Publish("""{ "config_version": "0.09" }""");
        _device.RunUntil(() => modal.Object.Active);
        Assert.Contains("UserData.txt.bak-1", modal.infoText.Phrase.Words());
        _device.Do(modal.ButtonClicked);
        // Quitting must not write the old save back, which is why the files are checked only
        // afterwards.
        _device.Quit();
        Assert.True(File.Exists(_device.SavePath + ".bak-1"));

        Assert.Equal((true, "0.10", false), (_device.Host.WantsToRestart, _device.Versions.localConfigVersion, File.Exists(_device.SavePath)));
    }

    [Fact]
    public async Task Without_a_network_the_default_values_are_used()
    {
        await _device.Start();
        // These values differ from the defaults, so the last check can tell which ones are in use.
        Publish("""{ "config_version": "0.09", "show_age_form": true, "UK": 0.25 }""");
        _device.Connection.IsOnline = false;
        await _device.Start();
        Assert.Equal((false, true), (_device.RemoteConfig.IsConfigLoaded, _device.RemoteConfig.HasFinishedLoading));
        Assert.Equal(("0.01", false, 0.1), (_device.RemoteConfig.ConfigVersion, _device.RemoteConfig.ShowAgeFormValue, _device.RemoteConfig.UKRevenuThreshold));
    }

    void Publish(string values)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(_device.RemoteConfigPath)!);
        // Replaces the whole file, so values that are not named again are gone.
        File.WriteAllText(_device.RemoteConfigPath, values);
    }
}
