/*
 * Tests the settings window in a small world that holds little more than the window, the sounds
 * and the services they need. The temporary folder and the user data belong to the test object and
 * outlive a world, so Stop followed by Start acts as a restart. Preferences pass from one world to
 * the next through a file, which is why Stop writes them out first, while the user settings stay
 * in memory. The test framework creates a new object for each test, so tests do not see each
 * other's settings.
 */
namespace Fenholt.Tests;

public sealed class SettingsTests : IDisposable
{
    readonly TempFolder _device = new();
    readonly UserDataAccessService _user = Battlefield.ShippedNumbers();

    [Fact]
    public void Settings_survive_a_restart()
    {
        var (first, settings) = Start();
        // Only the music is switched off, so the sounds at 0 show that the two groups are
        // independent; -144 stands for off.
        settings._mainMusic.IsOn = false;
        settings._qualities.Value = 1;
        Assert.Equal((-144, 0), (first.Audio.GetVolume(SoundGroups.Music), first.Audio.GetVolume(SoundGroups.Sounds)));
        Stop(first);

        var (second, again) = Start();
        Assert.Equal((false, true), (again._mainMusic.IsOn, again._mainSounds.IsOn));
        Assert.Equal((-144, 0), (second.Audio.GetVolume(SoundGroups.Music), second.Audio.GetVolume(SoundGroups.Sounds)));
        Assert.Equal((1, 1), (second.Drawing.Quality, again._qualities.Value));
        again._mainMusic.IsOn = true;
        Assert.Equal(0, _user.getUserSettings().music_volume);
        Stop(second);
    }

    [Fact]
    public void The_language_changes_at_once_and_stays_after_a_restart()
    {
        var (first, settings) = Start();
        // The label is found by its English text before the change. The same label must then read
        // Polish, which shows that open windows are translated without being opened again.
        var title = settings.settingsObject.GetAllBelow<Label>(includeInactive: true).Single(static label => label.Text == "Settings");
        settings._locale.Value = 1;
        Assert.Equal(("Ustawienia", "Polski"), (title.Text, settings._locale.Caption!.Text));
        Stop(first);

        var (second, again) = Start();
        Assert.Equal(("pl", "Polski"), (second.Language.Code, again._locale.Caption!.Text));
        Stop(second);
    }

    [Fact]
    public void The_language_of_the_computer_is_used_until_the_player_chooses_one()
    {
        // -1 means that the player has not chosen a language. It must still be -1 after the start,
        // or the language of the computer would be stored as if it were a choice.
        _user.getUserSettings().language = -1;
        var (world, settings) = Start("pl");
        Assert.Equal(("pl", "Polski", -1), (world.Language.Code, settings._locale.Caption!.Text, _user.getUserSettings().language));
        Stop(world);
    }

    [Fact]
    public void A_stored_volume_between_on_and_off_is_kept()
    {
        // -10 is neither on (0) nor off (-144). The switch shows off, but setting it up must not
        // write -144 over the stored value.
        _user.getUserSettings().music_volume = -10;
        var (world, settings) = Start();
        Assert.False(settings._mainMusic.IsOn);
        Assert.Equal((-10, -10), (world.Audio.GetVolume(SoundGroups.Music), _user.getUserSettings().music_volume));
        Stop(world);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Exiting_asks_only_if_progress_would_be_lost(bool isLost)
    {
        var (world, settings) = Start();
        // Progress counts as lost when saving is prohibited. The game then asks first and quits
        // only after the confirmation; otherwise it wants to quit at once.
        if (isLost) _user.saving.ProhibitDataSaving();
        settings.ActiveSettings();
        settings._exit.tryExitApp();
        Assert.Equal((isLost, !isLost), (settings._exit.areYouSureWantToExitModal.Active, world.Container.Resolve<AppHost>().WantsToQuit));
        settings._exit.AreYouSure_YesBut.onClick.Invoke();
        Assert.True(world.Container.Resolve<AppHost>().WantsToQuit);
        Stop(world);
    }

    [Fact]
    public void The_resolution_is_a_share_of_the_window_size_and_keeps_the_window_mode()
    {
        var (world, settings) = Start();
        var (setting, display) = (world.Scenes.Active.Find<ResolutionSetting>()!, world.Container.Resolve<AppHost>().Display);
        settings.ActiveSettings();
        display.Follow(1000, 500);
        setting._resolutionSlider.Value = 50;
        // Applying repeatedly must not shrink the window further. Half of the followed size of
        // 1000 x 500 stays 500 x 250, whereas halving the current size each time would end at a
        // width of 125.
        for (var i = 0; i < 3; i++) setting._applyResolutionButton.onClick.Invoke();
        Assert.Equal((500, 250, false), (display.Width, display.Height, display.Fullscreen));
        Assert.Equal("Current resolution: 500/250 (50%)", setting._currentResolutionText.Text);
        Stop(world);
    }

    [Fact]
    public void Reverting_the_resolution_keeps_changes_of_another_menu()
    {
        var (world, settings) = Start();
        var (trial, display) = (world.Scenes.Active.Find<PictureTrial>()!, world.Container.Resolve<AppHost>().Display);
        // Set directly on the display, as another menu would do it. Reverting must bring the
        // resolution back to 100 percent and leave this alone.
        display.Fullscreen = true;
        settings.ActiveSettings();
        world.Run(0.1f);
        trial.resolution._resolutionSlider.Value = 50;
        trial.resolution._applyResolutionButton.onClick.Invoke();
        trial.revert.onClick.Invoke();
        Assert.Equal((true, 100), (display.Fullscreen, trial.resolution.Applied));
        Stop(world);
    }

    [Fact]
    public void An_unconfirmed_display_change_is_reverted()
    {
        var (world, settings) = Start();
        var (trial, display) = (world.Scenes.Active.Find<PictureTrial>()!, world.Container.Resolve<AppHost>().Display);
        settings.ActiveSettings();
        trial.fullscreen._toggle.IsOn = true;
        Assert.True(display.Fullscreen);
        // After 9 seconds the question is still open and after 11 it is gone, so the limit lies
        // between the two.
        world.Run(9);
        Assert.True(trial.question.Active);
        world.Run(2);
        Assert.Equal((false, false), (trial.question.Active, display.Fullscreen));

        trial.fullscreen._toggle.IsOn = true;
        // A change on trial must not reach the preferences, or it would survive a restart without
        // being confirmed.
        Assert.False(world.Container.Resolve<Preferences>().Has("Fullscreen"));
        trial.keep.onClick.Invoke();
        Assert.Same(settings._close, world.Interface.Selection.Now);
        // Longer than the limit, to show that confirming has ended the countdown.
        world.Run(11);
        Assert.True(display.Fullscreen);
        Stop(world);
        Assert.True(Start().Item1.Container.Resolve<AppHost>().Display.Fullscreen);
    }

    public void Dispose() => _device.Dispose();

    (World, SettingsUI) Start(string language = "en")
    {
        // Polish gets a single text, so tests in that language can check no other translation. It
        // is the second language, with index 1 in the choice.
        File.Copy(Path.Combine(GameSetup.ShippedContent, "texts", "en.json"), _device["en.json"], overwrite: true);
        File.WriteAllText(_device["pl.json"], """{ "settings.title": "Ustawienia" }""");
        var languages = new LocalizationSettings(_device.Path);
        var window = new SettingsWindow();
        var sounds = new SoundsPlayer { _audioSourceFactory = new() { _donor = new() } };
        var world = TestLevel.With(
            bindings =>
            {
                bindings.Bind(_user);
                bindings.Bind(languages);
                bindings.Bind(sounds);
                bindings.Bind(new AppHost("v.1.2.3", _device.Path));
                // A new object for each world, so it can know earlier values only from the file.
                bindings.Bind(new Preferences(_device["preferences.json"]));
            },
            new SceneObject("Sounds") { Components = { sounds, sounds._audioSourceFactory, sounds._audioSourceFactory._donor } },
            window.Root);
        // Stands for the language of the computer, so it has to be set before Initialize, which
        // replaces it if the player has stored a choice.
        world.Language = languages.Find(language);
        // The setup must finish without waiting, since the tests use the window right after this.
        Assert.True(window.Settings.Initialize().IsCompletedSuccessfully);
        return (world, window.Settings);
    }

    static void Stop(World world)
    {
        world.Container.Resolve<Preferences>().Flush();
        world.Dispose();
    }
}
