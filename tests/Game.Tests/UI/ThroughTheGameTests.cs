/*
 * Plays through the change of scenes in the complete game, from the menu to a level or the map.
 * Start opens the menu, Press gives one key stroke, and Arrive advances the game until the
 * requested scene is the only one open. On the way Arrive also checks that no two music pieces
 * play at once. If the scene does not come, it returns a text with the open scenes, so the
 * comparison in the test fails and shows where the game got stuck.
 */
namespace Fenholt.Tests;

/// <summary>The whole program with its services, as a player starts it.</summary>
public class ThroughTheGameTests
{
    [Fact]
    public void Play_first_starts_a_level_and_later_opens_the_map()
    {
        using var folder = new TempFolder();
        using (var game = Start(folder))
        {
            Press(game, Key.Enter);
            var counters = game.World.Scenes.Lasting.Find<UserInterface>()!.userInterface;
            Assert.Equal((SceneNames.Level, true), (Arrive(game), counters.Active));

            game.World.Scenes.Lasting.Find<SceneLoaderService>()!.LoadScene(SceneNames.Meta, withtransition: true, withDelay: false, seconds: 0);
            // Waits at most 100 frames, or 2 seconds of game time, for the loading scene, because
            // the counters must be hidden while it is shown.
            for (var frames = 0; frames < 100 && game.World.Scenes.Find(SceneNames.Loading) is null; frames++) game.Run(0.02f);
            Assert.False(counters.Active);
            Assert.Equal((SceneNames.Meta, true), (Arrive(game), counters.Active));

            game.Run(1);
            Press(game, Key.Enter);
            Press(game, Key.Enter);
            Assert.Equal(SceneNames.Level, Arrive(game));
            // The second session uses the same folder, so this save is what makes play open the
            // map instead of the first level.
            game.World.Scenes.Lasting.Find<UserDataAccessService>()!.saving.SaveData(sendSaveToServer: false);
        }
        using (var game = Start(folder))
        {
            Press(game, Key.Enter);
            Assert.Equal(SceneNames.Meta, Arrive(game));
        }
    }

    [Theory]
    [InlineData(Key.Enter)]
    [InlineData(Key.GamepadSouth)]
    [InlineData(Key.MouseLeft)]
    public void Pressing_play_repeatedly_has_the_same_result_as_pressing_it_once(Key key)
    {
        using var folder = new TempFolder();
        using var game = Start(folder);
        // The mouse button acts where the pointer is, so the pointer has to be on play first.
        game.Point(game.World.Scenes.Find<MainMenuVeiw>()!.play);
        // The later presses come about a third of a second apart, when the first may already have
        // begun to load the level.
        for (var presses = 0; presses < 3; presses++) Press(game, key);
        Assert.Equal(SceneNames.Level, Arrive(game));
    }

    [Fact]
    public void Objects_that_exist_as_long_as_the_program_are_created_once()
    {
        using var folder = new TempFolder();
        using var game = Start(folder);
        // The level is loaded twice, so objects that a scene creates on each visit would be
        // counted twice.
        foreach (var scene in (string[])[SceneNames.Level, SceneNames.Meta, SceneNames.Level])
        {
            game.World.Scenes.Find<SceneLoaderService>()!.LoadScene(scene, withtransition: true, withDelay: false, seconds: 0);
            Assert.Equal(scene, Arrive(game));
            Assert.Equal((1, 1, 1, 1), (Count<AdapterContext>(), Count<SessionPersistantInfo>(), Count<PlayTimeManager>(), Count<AmbientMusicSys>()));
        }
        Assert.Equal("G", FirstKey());
        // Any use of the gamepad must change the key signs from the keyboard to the gamepad.
        Press(game, Key.GamepadWest);
        Assert.Equal("LT", FirstKey());

        // Looks in the active scene as well as the lasting one, since a second copy could come
        // with the scene just loaded; inactive copies count too.
        int Count<T>() where T : Component =>
            game.World.Scenes.Lasting.FindAll<T>(includeInactive: true).Count + game.World.Scenes.Active.FindAll<T>(includeInactive: true).Count;
        string FirstKey() => game.World.Scenes.Find<QuickBarHUD>()!.texts[0].Text;
    }

    static GameSession Start(TempFolder folder)
    {
        var game = new GameSession(new GameSetup { DataFolder = folder.Path, Seed = 1 });
        game.GoTo(SceneNames.Menu);
        game.Run(1);
        return game;
    }

    static void Press(GameSession game, Key key)
    {
        // The key is held for a step of the game, so that the press is noticed before the release.
        game.World.Input.Press(key);
        game.Run(0.02f);
        game.World.Input.Release(key);
        game.Run(0.3f);
    }

    /// <summary>The number of music pieces that play at the same time.</summary>
    static int Tunes(GameSession game) => game.World.Scenes.Open.Append(game.World.Scenes.Lasting)
        .Sum(static scene => scene.FindAll<AudioSource>().Count(static source => source is { Group: SoundGroups.Music, IsPlaying: true }));

    /// <summary>Waits until the requested scene is the only open one, and returns its name.</summary>
    static string Arrive(GameSession game)
    {
        var loader = game.World.Scenes.Lasting.Find<SceneLoaderService>()!;
        // 1500 frames of 0.02 seconds are at most 30 seconds of game time.
        for (var frames = 0; frames < 1500; frames++)
        {
            game.Run(0.02f);
            Assert.InRange(Tunes(game), 0, 1);
            // An idle loader is not enough: right after a press the menu may still be open, and
            // during a change the old scene may be. So exactly one scene must be open, neither
            // menu nor loading, and it must be the one the loader was asked for.
            if (loader is { sceneIsLoading: false } && game.World.Scenes.Open is [{ Name: not SceneNames.Loading and not SceneNames.Menu } only]
                && only.Name == loader.sceneToLoad)
            {
                game.Run(0.2f);
                return only.Name;
            }
            // Frames here pass faster than real time. While scenes are being prepared, a real
            // pause keeps the frames from running out first.
            Thread.Sleep(game.World.Scenes.IsPreparing ? 1 : 0);
        }
        return $"on the way: {string.Join(", ", game.World.Scenes.Open.Select(static scene => scene.Name))}";
    }
}
