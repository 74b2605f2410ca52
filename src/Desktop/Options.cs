using System.Globalization;
using Fenholt.Scenes;

namespace Fenholt.Desktop;

/// <summary>What the player or a developer asked for on the command line.</summary>
sealed record Options
{
    const string Usage = "usage: play [--scene NAME] [--day D] [--lessons] [--hour H] [--at X] [--seed N] [--size WxH] " +
        "[--language CODE] [--picture FILE [--seconds S]] [--rich] [--benchmark] [--stopwatch] " +
        "[--cloud FOLDER] [--player NAME] [--network off|none|fails|MILLISECONDS] [--adverts]";

    public string? Scene { get; init; }

    /// <summary>The day of the set, for whoever goes straight into a level.</summary>
    public int? Day { get; init; }

    /// <summary>Those of the day are given once more.</summary>
    public bool Lessons { get; init; }

    /// <summary>For trying things out: a full purse and one of every item.</summary>
    public bool Rich { get; init; }
    public float? Hour { get; init; }

    /// <summary>Where the hero stands along the strip; the town hall is at 0.</summary>
    public float? At { get; init; }
    public int? Seed { get; init; }
    public (int Width, int Height) Size { get; init; } = (1280, 720);

    /// <summary>As in "en", for whoever has not chosen one in the game.</summary>
    public string? Language { get; init; }
    public string? Picture { get; init; }

    /// <summary>How long the scene has run when its picture is taken.</summary>
    public float Seconds { get; init; } = 1;
    public bool Benchmark { get; init; }

    /// <summary>Plays in a hidden window until the player could do something, and tells how long that took.</summary>
    public bool Stopwatch { get; init; }

    /// <summary>Where the game's cloud lies from now on, and whose village it opens.</summary>
    public string? Cloud { get; init; }
    public string? Player { get; init; }

    /// <summary>How long the cloud takes for an answer; none: it cannot be reached.</summary>
    public TimeSpan? Network { get; init; } = TimeSpan.Zero;

    /// <summary>The computer is connected to nothing at all.</summary>
    public bool NoNetwork { get; init; }

    /// <summary>A short break where an advert would play.</summary>
    public bool Adverts { get; init; }

    /// <summary>The first call of each kind gets no answer.</summary>
    public bool NetworkFails { get; init; }

    public static Options Parse(ReadOnlySpan<string> arguments)
    {
        var options = new Options();
        while (arguments is [var name, .. var rest])
        {
            if (Switched(options, name) is { } switched)
            {
                options = switched;
                arguments = rest;
                continue;
            }
            if (rest is not [var value, ..]) throw new StartFailure(Usage);
            options = name switch
            {
                "--scene" => options with { Scene = SceneNamed(value) },
                "--day" => options with { Day = (int)Number(value, 1, 10) },
                "--hour" => options with { Hour = Number(value, 0, 24) },
                "--at" => options with { At = Number(value, -1000, 1000) },
                "--seed" => options with { Seed = (int)Number(value, 0, int.MaxValue) },
                "--size" => options with { Size = SizeFrom(value) },
                "--language" => options with { Language = value },
                "--picture" => options with { Picture = value },
                "--seconds" => options with { Seconds = Number(value, 0, 3600) },
                "--cloud" => options with { Cloud = Path.GetFullPath(Given(value)) },
                "--player" => options with { Player = Given(value) },
                "--network" when value == "off" => options with { Network = null },
                "--network" when value == "none" => options with { Network = null, NoNetwork = true },
                "--network" when value == "fails" => options with { NetworkFails = true },
                "--network" => options with { Network = TimeSpan.FromMilliseconds(Number(value, 0, 60_000)) },
                _ => throw new StartFailure(Usage),
            };
            arguments = rest[1..];
        }
        return options;
    }

    /// <summary>None for what needs a value.</summary>
    static Options? Switched(Options options, string name) => name switch
    {
        "--lessons" => options with { Lessons = true },
        "--rich" => options with { Rich = true },
        "--adverts" => options with { Adverts = true },
        "--benchmark" => options with { Benchmark = true },
        "--stopwatch" => options with { Stopwatch = true },
        _ => null,
    };

    static string SceneNamed(string name) => SceneList.All.Any(scene => scene.Name == name)
        ? name
        : throw new StartFailure($"There is no scene \"{name}\". There are: {string.Join(", ", SceneList.All.Select(scene => scene.Name))}.");

    static string Given(string text) => text.Length > 0 ? text : throw new StartFailure(Usage);

    static float Number(string text, float least, float most) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && number >= least && number <= most
            ? number : throw new StartFailure($"\"{text}\" is not a number from {least} to {most}.");

    static (int Width, int Height) SizeFrom(string text) =>
        text.Split('x') is [var width, var height] ? ((int)Number(width, 16, 8192), (int)Number(height, 16, 8192)) : throw new StartFailure(Usage);
}
