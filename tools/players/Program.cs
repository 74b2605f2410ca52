/*
 * Plays a range of seeds and prints tables of how their days went. Normally the program starts
 * itself once for each seed, reads a day as JSON from each line of the child's output and returns
 * the number of children that failed. With "alone" and a seed in front of the options, it plays
 * just that seed and writes its days for the parent.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using System.Text.Json;
using Fenholt.Players;

const string Alone = "alone";
const double LongestSet = 6000;

if (args is [Alone, var seed, .. var rest])
{
    // Play returns only when the run is over, so an exception in it leaves the seed without any
    // days.
    foreach (var day in Play(Options.Read(rest), int.Parse(seed, CultureInfo.InvariantCulture))) Console.WriteLine(JsonSerializer.Serialize(day));
    return 0;
}
Options options;
try { options = Options.Read(args); }
catch (ArgumentException error)
{
    Console.Error.WriteLine(error.Message);
    return 2;
}

// The clock and the log are static, so each seed runs in a process of its own.
var (days, broken) = (new ConcurrentBag<DayRecord>(), 0);
Parallel.For(options.First, options.Last + 1, new ParallelOptions { MaxDegreeOfParallelism = options.Programs }, seed =>
{
    string[] itself = [typeof(Options).Assembly.Location, Alone, $"{seed}", .. args];
    using var program = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, itself) { RedirectStandardOutput = true })!;
    while (program.StandardOutput.ReadLine() is { } line) days.Add(JsonSerializer.Deserialize<DayRecord>(line)!);
    // The output is read to its end first, because a child blocks on a full pipe and would then
    // never exit.
    program.WaitForExit();
    if (program.ExitCode != 0) Interlocked.Increment(ref broken);
});
Tables.Print([.. days.OrderBy(static day => (day.Seed, day.Set, day.Day))]);
if (broken > 0) Console.WriteLine($"{broken} seeds ended in an exception");
return broken;

static IReadOnlyList<DayRecord> Play(Options options, int seed)
{
    var clock = new GameClock();
    using var game = new PlayedGame(day: 0, seed: seed, clock: clock, content: options.Content);
    clock.World = game.World;
    var lessons = new TutorialSaveManager(game.User.preferences);
    for (var day = 0; day < SetData.DayCount; day++)
    {
        lessons.SaveCompleteStateByDay(day);
        lessons.MetaSaveCompleteStateByDay(day);
    }
    var player = options.Player(game);
    using var diary = new Diary(game, player, seed);
    if (options.Saves is { } saves)
        diary.DayBegan += day => TempFolder.Copy(game.Folder, Path.Combine(saves, $"{seed}-day{(day.Set - 1) * SetData.DayCount + day.Day}"));
    // With 2 sets the run may last 12000 seconds in all. A day cut off by this limit keeps an
    // empty End and counts as not won.
    var until = game.World.Time.Real + options.Sets * LongestSet;
    player.Play(() => diary.IsLost || diary.SetsWon >= options.Sets || game.World.Time.Real > until);
    return diary.Days;
}
