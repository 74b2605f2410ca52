/*
 * Checks that scenes load their pictures when they open and give them up when they are left. Open
 * passes the test's own art library to the game, so a test can ask that library which files it has
 * at the moment. One test walks through the scenes and collects logged errors, the other waits for
 * a scene whose bundle has to be downloaded.
 */
using System.Collections.Concurrent;

namespace Fenholt.Tests;

public sealed class BundledPicturesTests : IDisposable
{
    readonly TempFolder _folder = new();

    /// <summary>Its atlas only accepts pictures that fit on its pages.</summary>
    readonly ArtLibrary _art = new(new ArtOptions { Folder = Path.Combine(GameSetup.ShippedContent, "art"), Scale = 0.1f }, new Atlas());

    public void Dispose() => _folder.Dispose();

    /// <summary>Each scene has its pictures only as long as it needs them.</summary>
    [Fact]
    public void Map_and_level_load_their_pictures_from_bundles()
    {
        // Log entries may come from other threads than that of the test, hence a concurrent queue.
        var faults = new ConcurrentQueue<string>();
        // Subscribed before the game opens, so that errors during its start count too.
        Log.Written += Note;
        using var game = Open(hasPlayer: false);
        var frame = new Frame();
        // The menu comes first and last: the second visit shows that the pictures of map and foes
        // are gone again after they were loaded.
        foreach (var (scene, hasMap, hasFoes) in new[]
        {
            (SceneNames.Menu, false, false), (SceneNames.Meta, true, false), (SceneNames.Level, false, true), (SceneNames.Practice, false, true),
            (SceneNames.Menu, false, false),
        })
        {
            game.GoTo(scene);
            for (var seconds = 0; seconds < 3; seconds++)
            {
                game.Run(1);
                game.World.Compose(frame);
            }
            Assert.Equal((scene, hasMap, hasFoes), (scene, _art.Files.Has("map/island.svg"), _art.Files.Has("figures/juggernaut.svg")));
        }
        // The event is static and would otherwise keep calling Note after the test.
        Log.Written -= Note;
        Assert.Empty(faults);

        void Note(LogEntry entry)
        {
            if (entry.Level is LogLevel.Error or LogLevel.Exception) faults.Enqueue(entry.Text);
        }
    }

    [Fact]
    public void A_separately_downloaded_scene_contains_its_own_pictures()
    {
        using var game = Open(hasPlayer: true);
        var preferences = game.World.Container.Resolve<Preferences>();
        // Stored before the scene is opened, so that the game finds the answers when it starts.
        foreach (var answered in new[] { "IsPrivacyPolicyFormAlreadyShown", "IsAgeFormAlreadyShown", "IsGDPRFormAlreadyShown", "QualityLevel" })
            preferences.SetInt(answered, 1);
        game.Open(SceneNames.Benchmark);
        // Files are loaded in real time, which passes more slowly than game time here.
        for (var limit = DateTime.UtcNow.AddSeconds(30); game.World.Scenes.Active.Name != SceneNames.Benchmark; game.StepPatiently())
            Assert.True(DateTime.UtcNow < limit);
        Assert.True(_art.Files.Has("benchmark/finish.svg"));
        Assert.Equal(3, Directory.GetFiles(_folder["device/Cache/Bundles"], "*.bundle").Length);
        game.GoTo(SceneNames.Menu);
        game.Run(1);
        // One second after the change to the menu, the library must have dropped the scene's
        // pictures, although the downloaded bundles were in the cache.
        Assert.False(_art.Files.Has("benchmark/finish.svg"));
    }

    GameSession Open(bool hasPlayer) => new(new GameSetup { DataFolder = _folder.Path, Seed = 1, Art = _art, HasPlayer = hasPlayer });
}
