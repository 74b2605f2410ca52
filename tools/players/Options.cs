/*
 * Turns the command line into a record of settings and a factory for the chosen player. Read takes
 * the player's name first, then folds pairs of flag and value into the record, so a repeated flag
 * overrides the earlier one. Before it returns, it reads Player once to check the names.
 */
using System.Globalization;

namespace Fenholt.Players;

/// <summary>The command line.</summary>
public sealed record Options
{
    public const string Usage = "players idle|fighter|keeper|hoarder|learner|builder [--seeds 1-20] [--sets 1] [--plan NAME] [--without tower,perks] "
        + "[--programs 2] [--content FOLDER] [--saves FOLDER]";

    public string Who { get; private init; } = "";
    public int First { get; private init; } = 1;
    public int Last { get; private init; } = 1;
    public int Sets { get; private init; } = 1;
    public string Plan { get; private init; } = "archers";
    /// <summary>
    /// Separated by commas. Player drops empty entries, as in "tower,,perks": every building id
    /// contains the empty string, so Plan.Without would remove all buildings.
    /// </summary>
    public string Without { get; private init; } = "";
    public int Programs { get; private init; } = 2;

    /// <summary>A folder with other balance tables. Null: the shipped ones.</summary>
    public string? Content { get; private init; }

    /// <summary>Where to keep the save of each morning. It can be played on by hand.</summary>
    public string? Saves { get; private init; }

    public static Options Read(string[] args)
    {
        // A name plus pairs is an odd count. An even one, zero included, lacks the name or a
        // value.
        if (args.Length % 2 == 0) throw new ArgumentException(Usage);
        var options = new Options { Who = args[0] };
        // For seeds, "3-7" gives First 3 and Last 7; "5" has one piece, which becomes both.
        for (var i = 1; i < args.Length; i += 2)
            options = (args[i], args[i + 1]) switch
            {
                ("--seeds", var range) => options with { First = Number(range.Split('-')[0]), Last = Number(range.Split('-')[^1]) },
                ("--sets", var count) => options with { Sets = Number(count) },
                ("--plan", var name) => options with { Plan = name },
                ("--without", var things) => options with { Without = things },
                ("--programs", var count) => options with { Programs = Number(count) },
                ("--content", var folder) => options with { Content = folder },
                ("--saves", var folder) => options with { Saves = folder },
                _ => throw new ArgumentException(Usage),
            };
        // An unknown player, or for a builder an unknown plan, throws here and not when a caller
        // asks for the factory.
        _ = options.Player;
        return options;
    }

    /// <summary>
    /// Plan.Of runs when this is read, but the filtered plan is made anew for each game.
    /// </summary>
    public Func<PlayedGame, ScriptedPlayer> Player => Who switch
    {
        "idle" => static game => new Idler(game),
        "fighter" => static game => new Fighter(game),
        "keeper" => static game => new Keeper(game),
        "hoarder" => static game => new Hoarder(game),
        "learner" => static game => new Learner(game),
        "builder" when Players.Plan.Of(Plan) is var plan => game => new Builder(game, plan.Without(Without.Split(',', StringSplitOptions.RemoveEmptyEntries))),
        _ => throw new ArgumentException(Usage),
    };

    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
