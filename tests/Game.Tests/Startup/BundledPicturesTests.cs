using System.Collections.Concurrent;

namespace Fenholt.Tests;

public sealed class BundledPicturesTests
{
    /// <summary>Each scene has what it shows, and only as long as it needs it.</summary>
    [Fact]
    public void Map_and_level_take_their_pictures_from_bundles()
    {
        using var folder = new TempFolder();
        var faults = new ConcurrentQueue<string>();
        Log.Written += Note;
        var content = Path.Combine(AppContext.BaseDirectory, "content");
        var art = new ArtLibrary(new ArtOptions { Folder = Path.Combine(content, "art"), Scale = 0.1f }, new Atlas { KeepsPixels = false });
        using var game = new GameSession(new GameSetup { ContentFolder = content, DataFolder = folder.Path, Seed = 1, Art = art });
        var frame = new Frame();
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
            Assert.Equal((scene, hasMap, hasFoes), (scene, art.Files.Has("map/island.svg"), art.Files.Has("figures/juggernaut.svg")));
        }
        Log.Written -= Note;
        Assert.Empty(faults);

        void Note(LogEntry entry)
        {
            if (entry.Level is LogLevel.Error or LogLevel.Exception) faults.Enqueue(entry.Text);
        }
    }
}
