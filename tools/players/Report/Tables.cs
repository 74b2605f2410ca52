/*
 * Prints the report for the days of all seeds. Print writes one row for each day of a set, built
 * from Numbers and Purchases and laid out by Line, then a summary of each set and the grouped
 * errors. It expects the days sorted by seed, because the first record of an error group is named
 * as its first appearance.
 */
using System.Globalization;

namespace Fenholt.Players;

/// <summary>Prints a line for each day, with the medians of all seeds.</summary>
static class Tables
{
    const int LongestList = 60;

    public static void Print(IReadOnlyList<DayRecord> days)
    {
        // The headings must keep the order of Numbers, with the purchases last.
        Line("set", "day", "won", "doubt", "hero", "hall", "wall", "foes", "fallen", "pigs", "earned", "spent", "left", "gems", "seconds", "waited", "bought");
        foreach (var day in days.GroupBy(static day => (day.Set, day.Day)).OrderBy(static day => day.Key)) Line([.. Numbers([.. day]), Purchases([.. day])]);
        Console.WriteLine();
        foreach (var set in days.GroupBy(static day => day.Set))
        {
            var lost = set.Where(static day => !day.IsWon).OrderBy(static day => day.Day).Select(static day => $"{day.Day} ({day.End})");
            // A set counts as won when its last day is won. It is measured against the seeds that
            // reached the set, not all that were started.
            var (won, begun) = (set.Count(static day => day is { Day: SetData.DayCount, IsWon: true }), set.Select(static day => day.Seed).Distinct().Count());
            Console.WriteLine($"set {set.Key}: won {won} of {begun}; lost on day {string.Join(", ", lost)}");
        }
        // Errors are the same only if text and stack lines both match.
        foreach (var error in days.SelectMany(static day => day.Errors.Select(text => (Day: day, Text: text))).GroupBy(static error => error.Text))
        {
            var first = error.First().Day;
            Console.WriteLine($"{error.Count()} errors, first with seed {first.Seed} on day {first.Set}/{first.Day}: {error.Key}");
        }
    }

    /// <summary>
    /// Expects at least one day, which a group always has. Whole-number division rounds the share
    /// of doubtful days down: 2 of 3 gives 66 %. The waiting share divides by at least 1 second, so
    /// a day without length gives no error.
    /// </summary>
    static IEnumerable<string> Numbers(DayRecord[] days) =>
    [
        $"{days[0].Set}", $"{days[0].Day}", $"{days.Count(static day => day.IsWon)}/{days.Length}",
        $"{100 * days.Count(static day => day.WasInDoubt) / days.Length} %",
        Middle(days, static day => day.Health, "0.00"), Middle(days, static day => day.Hall, "0.00"),
        Middle(days, static day => day.Wall, "0.00"), Middle(days, static day => day.MostFoes),
        Middle(days, static day => day.Walls), Middle(days, static day => day.Pigs), Middle(days, static day => day.Earned),
        Middle(days, static day => day.Spent), Middle(days, static day => day.Coins), Middle(days, static day => day.Gems),
        Middle(days, static day => day.Seconds), Middle(days, static day => 100 * day.Waited / MathF.Max(day.Seconds, 1)) + " %",
    ];

    /// <summary>
    /// Takes the median. Of 5 values both indexes are 2; of 4 they are 1 and 2, so 1, 2, 4, 9 gives
    /// 3.
    /// </summary>
    static string Middle(DayRecord[] days, Func<DayRecord, float> number, string format = "0")
    {
        var sorted = days.Select(number).Order().ToArray();
        return ((sorted[(sorted.Length - 1) / 2] + sorted[sorted.Length / 2]) / 2).ToString(format, CultureInfo.InvariantCulture);
    }

    /// <summary>The most frequent first.</summary>
    static string Purchases(DayRecord[] days)
    {
        var bought = days.SelectMany(static day => day.Bought).GroupBy(static what => what).OrderByDescending(static what => what.Count());
        var list = string.Join(", ", bought.Select(static what => what.Count() == 1 ? what.Key : $"{what.Count()} {what.Key}"));
        // A single seed shows its full list. Otherwise the text is cut after 60 characters, even
        // within a name.
        return days.Length == 1 || list.Length <= LongestList ? list : list[..LongestList] + " …";
    }

    /// <summary>
    /// The last cell is not padded, as its length varies. A longer cell is not cut and pushes the
    /// rest of its row to the right.
    /// </summary>
    static void Line(params string[] cells) =>
        Console.WriteLine(string.Concat(cells[..^1].Select(static (cell, i) => cell.PadLeft(i < 2 ? 4 : 8))) + "  " + cells[^1]);
}
