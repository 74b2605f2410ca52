/*
 * Runs whole starts of the game, from the first scene to the menu, on one or two simulated
 * computers. Computer.Start first quits a running game, which saves it, so calling StartToMenu
 * twice is a restart with the same files. Components and services belong to one run and must be
 * fetched again after each restart. Tests that expect a failed start use Start and WaitFor
 * instead, because the menu would never come.
 */
using System.Text.RegularExpressions;

namespace Fenholt.Tests;

public sealed class GameStartTests : IDisposable
{
    readonly Computer _computer = new();

    public void Dispose() => _computer.Dispose();

    [Fact]
    public void The_progress_of_a_new_player_is_saved()
    {
        _computer.StartToMenu();
        // Read now, because the next StartToMenu disposes the game that these values come from.
        var (id, coins) = (_computer.User.dataAccessor.uid, _computer.Coins);
        _computer.User.resources.tryIncreaseResourceCount("coins", 5);

        _computer.StartToMenu();
        Assert.Equal((id, coins + 5), (_computer.User.dataAccessor.uid, _computer.Coins));
    }

    [Fact]
    public void The_start_takes_the_same_number_of_frames_each_time()
    {
        // The first start signs the player in.
        _computer.StartToMenu();
        var frames = Enumerable.Range(0, 5).Select(_ =>
        {
            _computer.StartToMenu();
            return _computer.World.Time.Frame;
        });
        // Select is lazy, so the five starts happen here. One distinct number means that they all
        // took equally many frames.
        Assert.Single(frames.ToHashSet());
    }

    // The goal is 2 s. A busy computer gets three times as long. The first start signs the player in, which takes longer.
    [Fact, Trait("Category", "Slow")]
    public void The_menu_opens_quickly()
    {
        using var folder = new TempFolder();
        Start();
        // The faster of two starts counts, so a single disturbance of the computer does not fail
        // the test. The program prints milliseconds, so the limit is 6 s.
        Assert.InRange(Math.Min(Start(), Start()), 1, 3 * 2000);

        long Start()
        {
            using var program = OwnProgram.Start("start", folder.Path);
            return long.Parse(program.StandardOutput.ReadToEnd());
        }
    }

    [Fact]
    public void A_failed_start_offers_a_restart()
    {
        // A new computer has no account yet, so without a network the start cannot finish.
        _computer.Start(online: false);
        var window = _computer.WaitFor<ServicesInitFailedWindow>();
        // Even after a minute the game must stay in the boot scene and wait for the player's
        // decision.
        _computer.Game.Run(60);
        Assert.Equal(SceneNames.Boot, _computer.Scene);

        _computer.Game.Click(window.RestartGameBut);
        Assert.True(_computer.Game.Host.WantsToRestart);
        // The click only sets a wish on the host. The test carries out the restart itself, this
        // time online.
        _computer.StartToMenu();
    }

    [Fact]
    public void A_player_can_take_his_village_to_another_computer()
    {
        using var cloud = new TempFolder();
        using var home = new Computer { CloudFolder = cloud.Path, Player = "Ada" };
        using var away = new Computer { CloudFolder = cloud.Path };
        home.StartToMenu();
        var village = home.User.dataAccessor.uid;
        // The game was started there before, without a player and by another one.
        foreach (var player in new[] { null, "Ben", "Ada" })
        {
            away.Player = player;
            away.StartToMenu();
            // Ada alone gets the village from home. Without a player, or as Ben, the same computer
            // must show a different one.
            Assert.Equal(player == "Ada", away.User.dataAccessor.uid == village);
        }
        away.Quit();
        // Uploads within the same 3 ms would have the same timestamp, but players are slower than that.
        Thread.Sleep(50);
        // Both computers have now saved the same village separately, and home last. The next start
        // at home must therefore ask which version to keep.
        home.Quit();
        home.Start();
        home.Game.Click(home.WaitFor<SyncChooseSaveWindow>().chooseLocalBut);
        home.RunUntil(() => home.Scene == SceneNames.Menu);
        home.User.resources.tryIncreaseResourceCount("coins", 7);
        var coins = home.Coins;
        home.Quit();

        away.Start();
        away.Game.Click(away.WaitFor<SyncChooseSaveWindow>().chooseRemoteBut);
        // Taking the remote version asks for a restart, and the downloaded coins are compared
        // after it.
        away.RunUntil(() => away.Game.Host.WantsToRestart);
        away.StartToMenu();
        Assert.Equal(coins, away.Coins);
    }

    [Fact]
    public void A_wrong_cloud_folder_can_be_corrected()
    {
        using var folder = new TempFolder();
        folder.Write("file", "");
        // The path leads through a regular file, so this folder can neither exist nor be created.
        _computer.CloudFolder = folder["file/cloud"];
        _computer.Start();
        _computer.WaitFor<ServicesInitFailedWindow>();
        // Null gives the computer its own cloud. The later changes to a usable folder and back
        // show that a change of cloud does not block the start either.
        _computer.CloudFolder = null;
        _computer.StartToMenu();
        _computer.CloudFolder = folder["cloud"];
        _computer.StartToMenu();
        _computer.CloudFolder = null;
        _computer.StartToMenu();
        Assert.Contains("cloud", _computer.Game.Cloud.Description.Words());
    }

    [Theory]
    [InlineData("preferences.json", "{", "{\"cloud_folder\":\"\",")]
    [InlineData("account.json", "\"cloud_user\":\"", "\"cloud_user\":\"../")]
    [InlineData("UserData.txt", "{", "\uFEFF{")]
    public void Small_mistakes_in_edited_files_are_tolerated(string file, string part, string mistake)
    {
        _computer.StartToMenu();
        _computer.User.resources.tryIncreaseResourceCount("coins", 7);
        // The game has to end before the edit. Otherwise the quit at the beginning of StartToMenu
        // could save over it.
        _computer.Quit();
        var path = Path.Combine(Path.GetDirectoryName(_computer.SavePath)!, file);
        // An instance of Regex is used because its Replace takes a count: only the first match
        // gets the mistake. So part is a pattern, in which a lone { stands for itself.
        File.WriteAllText(path, new Regex(part).Replace(File.ReadAllText(path), mistake, 1));

        _computer.StartToMenu();
        Assert.Equal((57, null), (_computer.Coins, _computer.World.Scenes.Lasting.Find<SimpleInfoWindow>()));
    }

    [Fact]
    public void The_message_about_an_unreadable_save_names_the_file()
    {
        _computer.StartToMenu();
        _computer.Quit();
        File.Delete(_computer.SavePath);
        // The link points into a folder that does not exist, so the save can neither be read nor
        // be created anew.
        File.CreateSymbolicLink(_computer.SavePath, "missing/UserData.txt");
        _computer.Start();
        Assert.Contains("UserData.txt", _computer.WaitFor<ServicesInitFailedWindow>().infoText.Text);
    }

    [Fact]
    public void Enter_closes_the_message_about_a_damaged_save_before_it_presses_play()
    {
        _computer.StartToMenu();
        _computer.Quit();
        // An opening brace without its end is a readable file but not valid JSON, so unlike above
        // the menu still opens, with a message.
        File.WriteAllText(_computer.SavePath, "{");
        _computer.StartToMenu();
        _computer.Game.Run(1);
        _computer.Game.Tap(Key.Enter);
        // The first Enter must be used up by the message. Only the second one may start the level.
        Assert.Null(_computer.World.Scenes.Lasting.Find<SimpleInfoWindow>());
        _computer.Game.Run(1);
        _computer.Game.Tap(Key.Enter);
        _computer.RunUntil(() => _computer.Scene == SceneNames.Level);
    }

    [Fact]
    public void Each_player_on_a_computer_gets_the_lessons_once()
    {
        // In the second round neither player may see the lessons again. The names alternate, so a
        // record kept for the computer instead of the player would fail at Ben's first turn.
        foreach (var (player, isDue) in new[] { ("Ann", true), ("Ben", true), ("Ann", false), ("Ben", false) })
        {
            _computer.Player = player;
            _computer.StartToMenu();
            // Each turn begins day 0 anew, so that the saved lessons decide whether the tutorial
            // is active, not the progress.
            _computer.User.PrepareSetTry("map-1", "set-1").BeginDay(0);
            _computer.Game.GoTo(SceneNames.Level);
            Assert.Equal(isDue, TutorialManager.isActive);
            new TutorialSaveManager(_computer.User.preferences).SaveCompleteStateByDay(0);
        }
    }

    [Fact]
    public void A_failed_start_of_a_new_player_does_not_lock_out_earlier_players()
    {
        _computer.Player = "Ada";
        _computer.StartToMenu();
        var village = _computer.User.dataAccessor.uid;
        _computer.Player = "Ben";
        _computer.Start(online: false);
        _computer.WaitFor<ServicesInitFailedWindow>();

        // Ben's start failed, so a start without a given player must still lead to Ada. It is
        // offline, so her village has to come from this computer.
        _computer.Player = null;
        _computer.Start(online: false);
        _computer.RunUntil(() => _computer.Scene == SceneNames.Menu);
        Assert.Equal(village, _computer.User.dataAccessor.uid);
    }

    [Fact]
    public void Every_scene_change_shows_the_loading_scene()
    {
        _computer.StartToMenu();
        var diary = new List<string>();
        // The diary records loaded scenes by name and the unloading as "arrived", so its order
        // shows the course of a change.
        _computer.Loader.OnSceneWithNameLoaded += diary.Add;
        _computer.Loader.OnSceneUnloaded += () => diary.Add("arrived");
        var counters = _computer.World.Scenes.Lasting.Find<UserInterface>()!.userInterface;

        _computer.Game.Click(_computer.World.Scenes.Active.Find<MainMenuVeiw>()!.play);
        Arrive(SceneNames.Level);
        foreach (var scene in new[] { SceneNames.Meta, SceneNames.Level, SceneNames.Menu })
        {
            // Leaves the scene while one of its components holds the time. Arrive then checks that
            // the hold has not outlived the scene.
            _computer.World.Time.Hold(_computer.World.Scenes.Active.Roots[0].GetBelow<Component>()!);
            _computer.Loader.LoadScene(scene, withtransition: true, withDelay: false, seconds: 0);
            Arrive(scene);
        }

        void Arrive(string scene)
        {
            _computer.RunUntil(() => diary.Contains("arrived"));
            Assert.Equal([SceneNames.Loading, scene, "arrived"], diary);
            // Scene is empty unless exactly one scene is open, so this also proves that the
            // loading scene is gone.
            Assert.Equal((scene, scene), (_computer.Scene, _computer.World.Scenes.Active.Name));
            Assert.Equal((false, scene != SceneNames.Menu), (_computer.World.Time.IsPaused, counters.Active));
            // The diary must be empty for the next change, or RunUntil would return at once.
            diary.Clear();
        }
    }
}
