/*
 * Adds a DebugLogger to a world whose host points to a temporary folder, writes through Log and
 * reads the files back. LogFile.log belongs to the running logger, and LogFile-before.log holds
 * the entries from before the latest start.
 */
namespace Fenholt.Tests;

public sealed class DebugLoggerTests : IDisposable
{
    readonly TempFolder _folder = new();
    readonly World _world;

    public DebugLoggerTests() => _world = new(new WorldOptions { Install = bindings => bindings.Bind(new AppHost("", _folder.Path)) });

    public void Dispose()
    {
        // The world goes first, so that the logger in it is gone before its folder is deleted.
        _world.Dispose();
        _folder.Dispose();
    }

    [Fact]
    public void Repeated_messages_are_counted_and_every_entry_has_its_end_mark()
    {
        Start();
        for (var frame = 0; frame < 3600; frame++) Log.Info("again");
        Log.Warning("beware");
        Log.Info("again");
        // The first message is written at once and the repetitions are only counted. The total,
        // 3600 with the first one included, follows when a different message arrives. Each line is
        // compared from behind its first closing bracket.
        Assert.Equal(
            ["[Log]again[/Log]", " [Repeating(3600)] [Log]again[/Log]", "[Warning]beware[/Warning]", "[Log]again[/Log]"],
            Lines("LogFile.log").Select(static line => line[(line.IndexOf(']') + 1)..]));
    }

    [Fact]
    public void An_error_in_every_frame_does_not_fill_the_disk_and_is_kept_after_the_next_start()
    {
        var logger = Start();
        for (var frame = 0; frame < 3600; frame++) Log.Error("It broke");
        logger.Object.DestroyNow();
        Start();
        Log.Info("fine");
        Assert.Single(Lines("LogFile-before.log"), static line => line.Contains("It broke"));
        Assert.Single(Lines("LogFile.log"));
    }

    [Fact]
    public void Two_alternating_errors_do_not_fill_the_disk()
    {
        Start();
        // Each text differs by its number, so counting repetitions cannot help. The 3000 entries
        // make about 15 MB, yet no file may exceed 5 MB and the newest entry must survive.
        for (var frame = 0; frame < 3000; frame++) Log.Info($"{frame} {new string('.', 5000)}");
        Assert.All(Directory.GetFiles(_folder.Path), static file => Assert.InRange(new FileInfo(file).Length, 1, 5_000_000));
        Assert.Contains("[Log]2999 ", Lines("LogFile.log")[^1]);
    }

    [Fact]
    public void Entries_of_several_threads_are_not_mixed()
    {
        Start();
        Parallel.For(0, 200, static number => Log.Info($"number {number}"));
        // Torn or mixed lines would lower the number of distinct lines with an end mark below 200.
        Assert.Equal(200, Lines("LogFile.log").Distinct().Count(static line => line.EndsWith("[/Log]")));
    }

    DebugLogger Start()
    {
        var logger = new DebugLogger();
        _world.Scenes.Lasting.Add(new SceneObject { Components = { logger } });
        return logger;
    }

    string[] Lines(string file) => File.ReadAllLines(_folder[file]);
}
