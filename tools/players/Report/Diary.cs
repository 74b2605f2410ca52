/*
 * Turns a scripted player's run into one DayRecord for each level scene. Each thought of the
 * player calls Note, which begins a record when the scene is new, counts money, takes the day's
 * extremes in Look and lets Decide close the day. Purchases and logged errors arrive through
 * events and go to the latest record. The run's end is read from SetsWon and IsLost.
 */
namespace Fenholt.Players;

/// <summary>Records the days of a scripted player. It also reads what the screen does not show.</summary>
public sealed class Diary : IDisposable
{
    readonly PlayedGame _game;
    readonly ScriptedPlayer _player;
    readonly int _seed;
    readonly List<DayRecord> _days = [];
    readonly Purse _coins, _gems;
    Scene? _scene;
    double _since;
    int _set = 1;

    public Diary(PlayedGame game, ScriptedPlayer player, int seed)
    {
        (_game, _player, _seed) = (game, player, seed);
        (_coins, _gems) = (new(game, DataStrings.Resources.coins), new(game, DataStrings.Resources.gems));
        player.Thought += Note;
        player.Bought += what => Today?.Bought.Add(what);
        Log.Written += Hear;
        // Begins the first day at once if the level is already open, so that purchases and errors
        // before the first thought have a record.
        Note();
    }

    public event Action<DayRecord>? DayBegan;

    public IReadOnlyList<DayRecord> Days => _days;
    public int SetsWon => _set - 1;
    public bool IsLost => Today is { IsWon: false, End.Length: > 0 };

    DayRecord? Today => _days.LastOrDefault();

    /// <summary>
    /// Log is static and would otherwise keep this diary alive and feed it the errors of later
    /// games.
    /// </summary>
    public void Dispose() => Log.Written -= Hear;

    void Note()
    {
        if (_game.IsInLevel && _scene != _game.Scene) Begin();
        if (Today is not { } today) return;
        (today.Earned, today.Spent) = _coins.Count(today.Earned, today.Spent);
        (today.GemsEarned, today.GemsSpent) = _gems.Count(today.GemsEarned, today.GemsSpent);
        // Money is counted above even outside the level or after the end, so a reward still goes
        // to the finished day. Its other numbers no longer change.
        if (!_game.IsInLevel || today.End.Length > 0) return;
        var now = _game.World.Time.Now;
        // Seconds still holds the previous reading here: with 10 stored and 10.5 passed, Waited
        // grows by 0.5. It must be updated afterwards.
        if (_player.IsWaiting) today.Waited += (float)(now - _since - today.Seconds);
        today.Seconds = (float)(now - _since);
        Look(today);
        Decide(today);
        // Skipped once the day is decided, which leaves the amounts of the thought before.
        if (today.End.Length == 0) (today.Coins, today.Gems) = (_coins.Now, _gems.Now);
    }

    void Begin()
    {
        (_scene, _since) = (_game.Scene, _game.World.Time.Now);
        _days.Add(new() { Seed = _seed, Set = _set, Day = _game.Try.day_num + 1 });
        DayBegan?.Invoke(_days[^1]);
    }

    void Look(DayRecord today)
    {
        var (hero, game) = (_player.Level.Hero, _player.Level.Settlement);
        today.Health = MathF.Min(today.Health, MathF.Max(hero.Health, 0) / hero.stats.maxhealth);
        today.Hall = MathF.Min(today.Hall, game.MainTownHall!.attachedToBuilding!.integrity.hpPercent);
        if (_player.Level.Day.CurrentPhase == DayPhase.Night)
            foreach (var side in (GameManager.Structures.TownSide[])[game.structures.leftSide, game.structures.rightSide])
                today.Wall = MathF.Min(today.Wall, side.barricades.Values[0].integrity.hpPercent);
        // Counts enemies off the screen too, unlike Eyes.Foes.
        today.MostFoes = Math.Max(today.MostFoes, _player.Level.Enemies.Count);
        today.Walls = Math.Max(today.Walls, game.structures.FallenWalls);
        today.Pigs = game.Pigs.FallenToday;
    }

    void Decide(DayRecord today)
    {
        // Needs Look to have run first: Hall is the day's lowest value, so 0 means the town hall
        // fell, and a loss with more than that is put down to the hero.
        today.End = _player.Level.Outcome.Outcome switch
        {
            DayOutcome.Won or DayOutcome.SetWon => "won",
            DayOutcome.Lost or DayOutcome.BegunAnew => today.Hall > 0 ? "hero" : "hall",
            _ => "",
        };
        // Happens once for each won set, because Note stops before Decide when End is filled. The
        // next record gets the new number.
        if (_player.Level.Outcome.Outcome == DayOutcome.SetWon) _set++;
    }

    void Hear(LogEntry entry)
    {
        if (entry.Level is LogLevel.Error or LogLevel.Exception or LogLevel.Assert) Today?.Errors.Add(entry.Text + WhereFrom(entry.StackTrace));
    }

    /// <summary>
    /// Keeps the second to fifth lines that mention the game's namespace. They become part of the
    /// text by which Tables groups errors.
    /// </summary>
    static string WhereFrom(string? stack) =>
        string.Concat((stack ?? "").Split('\n').Where(static line => line.Contains("Fenholt.")).Skip(1).Take(4).Select(static line => $"\n    {line.Trim()}"));

    sealed class Purse(PlayedGame game, string currency)
    {
        public int Now { get; private set; } = Amount(game, currency);

        /// <summary>
        /// Sees only the net change between two calls: 5 earned and 20 spent in between add 15 to
        /// spent and nothing to earned.
        /// </summary>
        public (int Earned, int Spent) Count(int earned, int spent)
        {
            var change = Amount(game, currency) - Now;
            Now += change;
            return change > 0 ? (earned + change, spent) : (earned, spent - change);
        }

        static int Amount(PlayedGame game, string currency) => game.User.resources.tryGetResourceCount(currency);
    }
}
