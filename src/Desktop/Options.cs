using System.Globalization;
using Fenholt.Data;
using Fenholt.Scenes;
using Fenholt.UI;

namespace Fenholt.Desktop;

/// <summary>The options of the command line.</summary>
sealed record Options
{
    static readonly (string Option, string About)[] s_all =
    [
        ("--scene NAME", "Opens a scene or a test page. A wrong name lists all of them."),
        ("--day D", $"The day of the level, from 1 to {SetData.DayCount}."),
        ("--lessons", "Repeats the lessons of that day."),
        ("--hour H", "The hour at which the level starts, from 0 to 24."),
        ("--at X", "The hero's position along the strip. The town hall is at 0."),
        ("--rich", "Starts with a full purse and one of every item."),
        ("--seed N", "Makes all random events repeatable."),
        ("--size WxH", "The size of the window or picture, such as 1920x1080."),
        ("--language CODE", "The language, such as pl, until the player chooses another one."),
        ("--picture FILE", "Saves a picture instead of opening a window."),
        ("--seconds S", "How long the scene runs before the picture is taken."),
        ("--cloud FOLDER", "The folder of the game's cloud. It is remembered."),
        ("--player NAME", "The player whose village the cloud opens. The name is remembered."),
        ("--network off|none|fails|MS", "Simulates no answers, no network, one failure of each kind, or a delay in milliseconds."),
        ("--adverts", "Offers payment by video, with a short pause instead of the video."),
        ("--benchmark", "Measures the speed of the game."),
        ("--stopwatch", "Measures how long the start takes."),
        ("--first-minute", "Also presses Play and measures how smooth the first minute in the village is."),
        ("--help", "Shows this list."),
    ];

    static string Usage => $"usage: play {string.Join(' ', s_all.Select(static option => $"[{option.Option}]"))}";

    public static string HelpText =>
        $"usage: play [OPTION]...\n{string.Concat(s_all.Select(static option => $"\n  {option.Option,-30}{option.About}"))}";

    public bool Help { get; init; }

    public string? Scene { get; init; }

    /// <summary>The day of the set, for a start directly in a level.</summary>
    public int? Day { get; init; }

    /// <summary>Repeats the lessons of the day.</summary>
    public bool Lessons { get; init; }

    /// <summary>For testing: a full purse and one of every item.</summary>
    public bool Rich { get; init; }
    public float? Hour { get; init; }

    /// <summary>The hero's position along the strip. The town hall is at 0.</summary>
    public float? At { get; init; }
    public int? Seed { get; init; }
    public (int Width, int Height) Size { get; init; } = (1280, 720);

    /// <summary>Whether the window may be smaller to fit the screen. False if the player has asked for a size.</summary>
    public bool FitsScreen { get; init; } = true;

    /// <summary>Such as "en". Applies until the player chooses a language in the game.</summary>
    public string? Language { get; init; }
    public string? Picture { get; init; }

    /// <summary>How long the scene runs before its picture is taken.</summary>
    public float Seconds { get; init; } = 1;
    public bool Benchmark { get; init; }

    /// <summary>Runs in a hidden window until the player could act, and reports how long that took.</summary>
    public bool Stopwatch { get; init; }

    /// <summary>Continues from there to the village and measures its frames.</summary>
    public bool FirstMinute { get; init; }

    /// <summary>The folder of the game's cloud and the player whose village it opens. Both are remembered.</summary>
    public string? Cloud { get; init; }
    public string? Player { get; init; }

    /// <summary>The time that the cloud takes to answer. Null: it cannot be reached.</summary>
    public TimeSpan? Network { get; init; } = TimeSpan.Zero;

    /// <summary>Simulates a computer without any connection.</summary>
    public bool NoNetwork { get; init; }

    /// <summary>Lets the player pay with adverts. Each advert is only a short pause.</summary>
    public bool Adverts { get; init; }

    /// <summary>Lets the first call of each kind fail.</summary>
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
                "--day" => options with { Day = (int)Number(value, 1, SetData.DayCount) },
                "--hour" => options with { Hour = Number(value, 0, 24) },
                "--at" => options with { At = Number(value, -1000, 1000) },
                "--seed" => options with { Seed = (int)Number(value, 0, int.MaxValue) },
                "--size" => options with { Size = SizeFrom(value), FitsScreen = false },
                "--language" => options with { Language = Spoken(value) },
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
        if (options is { FirstMinute: true, Scene: not null }) throw new StartFailure("--first-minute starts at the menu and cannot be combined with --scene.");
        return options;
    }

    /// <summary>Null for an option that needs a value.</summary>
    static Options? Switched(Options options, string name) => name switch
    {
        "--help" or "-h" => options with { Help = true },
        "--lessons" => options with { Lessons = true },
        "--rich" => options with { Rich = true },
        "--adverts" => options with { Adverts = true },
        "--benchmark" => options with { Benchmark = true },
        "--stopwatch" => options with { Stopwatch = true },
        "--first-minute" => options with { Stopwatch = true, FirstMinute = true },
        _ => null,
    };

    static string SceneNamed(string name) => SceneList.All.Any(scene => scene.Name == name)
        ? name
        : throw new StartFailure($"There is no scene \"{name}\". There are: {string.Join(", ", SceneList.All.Select(scene => scene.Name))}.");

    static string Given(string text) => text.Length > 0 ? text : throw new StartFailure(Usage);

    static string Spoken(string code)
    {
        var languages = new LocalizationSettings(Path.Combine(GameFiles.Content, "texts")).AvailableLocales.Select(static locale => locale.Language.Code);
        return languages.Contains(code)
            ? code
            : throw new StartFailure($"The game does not speak \"{code}\". It speaks: {string.Join(", ", languages)}.");
    }

    static float Number(string text, float least, float most) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && number >= least && number <= most
            ? number : throw new StartFailure($"\"{text}\" is not a number from {least} to {most}.");

    static (int Width, int Height) SizeFrom(string text) =>
        text.Split('x') is [var width, var height] ? ((int)Number(width, 16, 8192), (int)Number(height, 16, 8192)) : throw new StartFailure(Usage);
}
