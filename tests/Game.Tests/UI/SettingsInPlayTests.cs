/*
 * Works the settings as a player does, mostly by clicks, in a game that runs on a simulated
 * computer. Calling StartToMenu a second time on the same computer is the restart, so what was
 * stored before must show up in the new controls, the sound, the language and the display.
 * Components are looked up again after the restart, because the earlier ones belong to the first
 * run.
 */
namespace Fenholt.Tests;

/// <summary>Opens the settings, changes all of them and restarts the game.</summary>
public class SettingsInPlayTests
{
    [Fact]
    public void All_settings_are_kept_after_a_restart()
    {
        using var computer = new Computer();
        computer.StartToMenu();
        var settings = Open(computer);
        var (picture, trial) = (Find<ResolutionSetting>(computer), Find<PictureTrial>(computer));
        computer.World.Container.Resolve<AppHost>().Display.Follow(1000, 500);
        // Music and sounds start switched on, so one click turns each off; the volume of -144
        // below is that silence.
        computer.Game.Click(settings._mainMusic);
        computer.Game.Click(settings._mainSounds);
        Choose(computer, settings._locale, 1);
        Choose(computer, settings._qualities, 2);
        computer.Game.Click(trial.fullscreen._toggle);
        // A change of the picture is only on trial until it is confirmed, so full screen and
        // resolution each need their own click on keep.
        computer.Game.Click(trial.keep);
        picture._resolutionSlider.Value = 50;
        computer.Game.Click(picture._applyResolutionButton);
        computer.Game.Click(trial.keep);
        computer.Game.Click(settings._close);
        Assert.False(settings.settingsObject.Active);

        computer.StartToMenu();
        var again = Open(computer);
        var (audio, display) = (computer.World.Audio, computer.World.Container.Resolve<AppHost>().Display);
        Assert.Equal((false, false, 1, 2), (again._mainMusic.IsOn, again._mainSounds.IsOn, again._locale.Value, again._qualities.Value));
        Assert.Equal((-144, -144), (audio.GetVolume(SoundGroups.Music), audio.GetVolume(SoundGroups.Sounds)));
        Assert.Equal(("pl", 2), (computer.World.Language.Code, computer.World.Drawing.Quality));
        Assert.Equal((true, 50), (display.Fullscreen, Find<ResolutionSetting>(computer).Applied));
    }

    [Fact]
    public void Buttons_of_the_settings_work()
    {
        using var computer = new Computer();
        computer.StartToMenu();
        var settings = Open(computer);
        var host = computer.World.Container.Resolve<AppHost>();
        computer.Game.Click(settings.settingsObject.GetBelow<TextCopyBufferButton>()!);
        Assert.Equal(computer.User.dataAccessor.uid, host.CopiedText);
        computer.Game.Click(settings.settingsObject.GetBelow<ShareLogsButton>()!);
        Assert.EndsWith("LogFile.log", host.CopiedText);

        // The page that opens is recognised only by the labels it adds, so they have to be counted
        // before the click.
        var before = Words();
        computer.Game.Click(settings._privatePolicity);
        computer.RunUntil(() => Words() > before);

        int Words() => computer.World.Scenes.Open.Append(computer.World.Scenes.Lasting).Sum(static scene => scene.FindAll<Label>().Count);
    }

    /// <summary>
    /// Inactive objects are included because the parts of a closed window are still needed.
    /// </summary>
    static T Find<T>(Computer computer) where T : Component => computer.World.Scenes.Lasting.Find<T>(includeInactive: true)!;

    static SettingsUI Open(Computer computer)
    {
        computer.Game.Run(0.5f);
        computer.World.Scenes.Find<MainMenuVeiw>()!.settings.onClick.Invoke();
        computer.Game.Run(0.5f);
        return Find<SettingsUI>(computer);
    }

    static void Choose(Computer computer, DropDown choice, int option)
    {
        computer.Game.Click(choice);
        computer.Game.Run(0.3f);
        var list = choice.Object.Transform.Children.Select(static child => child.Object).Single(static child => child.Name == "Options");
        // The first button in the list is not an option, so option 1 is the button at index 2.
        computer.Game.Click(list.GetAllBelow<Button>()[option + 1]);
        computer.Game.Run(0.1f);
    }
}
