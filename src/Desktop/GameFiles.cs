using System.Reflection;
using Fenholt.Engine;
using Fenholt.Services;

namespace Fenholt.Desktop;

/// <summary>The files beside the program, and the game that is created from them.</summary>
static class GameFiles
{
    public static string Content => GameSetup.ShippedContent;
    public static string Shaders { get; } = Path.Combine(Content, "shaders");

    public static string Version =>
        $"v.{typeof(GameFiles).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()!.InformationalVersion.Split('+')[0]}";

    public static ArtLibrary OpenArt(int screenHeight) => new(
        new ArtOptions
        {
            Folder = Path.Combine(Content, "art"),
            FontFolder = Path.Combine(Content, "fonts"),
            CacheFolder = Path.Combine(UserFolders.Cache, "art"),
            Scale = ArtOptions.ScaleFor(screenHeight),
        },
        new Atlas());

    public static GameSession OpenGame(Options options, ArtLibrary? art, string dataFolder)
    {
        var game = Open(new GameSetup
        {
            DataFolder = dataFolder,
            CloudFolder = options.Cloud,
            Player = options.Player,
            Version = Version,
            Language = options.Language ?? ComputerLanguage.Code,
            Art = art,
            Seed = options.Seed,
            Day = options.Day - 1,
            Adverts = options.Adverts,
            // An option that goes to a certain hour or place leaves the player no time to answer questions.
            HasPlayer = options is { Picture: null, Benchmark: false, Hour: null, At: null },
            Lessons = options.Lessons,
            Rich = options.Rich,
        });
        var network = game.Cloud.Connection;
        (network.IsOnline, network.HasNetwork, network.Latency) = (options.Network is not null, !options.NoNetwork, options.Network ?? TimeSpan.Zero);
        if (options.NetworkFails) network.FailNext = CloudCalls.All;
        return game;
    }

    /// <summary>Another program may have locked the preferences, and there is no window yet to show an error.</summary>
    static GameSession Open(GameSetup setup)
    {
        try { return new GameSession(setup); }
        catch (IOException error) { throw new StartFailure($"Fenholt cannot start. Is another program using its files?\n{error.Message}"); }
    }
}
