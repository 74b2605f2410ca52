using System.Globalization;

namespace Fenholt.Players;

/// <summary>A line a day: of one seed as it went, of several in the middle.</summary>
static class Tables
{
    const int LongestList = 60;

    public static void Print(IReadOnlyList<DayRecord> days)
    {
        Line("set", "day", "won", "hero", "hall", "foes", "walls", "pigs", "earned", "spent", "left", "gems", "seconds", "waited", "bought");
        foreach (var day in days.GroupBy(static day => (day.Set, day.Day)).OrderBy(static day => day.Key))
            Line([.. Numbers([.. day]), Purchases([.. day])]);
        Console.WriteLine();
        var lost = days.Where(static day => !day.IsWon).GroupBy(static day => (day.Set, day.Day)).OrderBy(static day => day.Key);
        Console.WriteLine(
            $"lost on: {string.Join(", ", lost.Select(static day => $"{day.Key.Set}/{day.Key.Day} ({day.Count()}: {string.Join(' ', day.Select(static end => end.End).Distinct())})"))}");
        var runs = days.Select(static day => day.Seed).Distinct().Count();
        foreach (var set in days.Where(static day => day is { Day: 10, IsWon: true }).GroupBy(static day => day.Set))
            Console.WriteLine(
                $"set {set.Key}: won by {set.Count()} of {days.Where(day => day.Set == set.Key).Select(static day => day.Seed).Distinct().Count()} ({runs} in all)");
        foreach (var error in days.SelectMany(static day => day.Errors.Select(text => (day, text))).GroupBy(static error => error.text))
            Console.WriteLine($"{error.Count()} x (first: seed {error.First().day.Seed}, day {error.First().day.Set}/{error.First().day.Day}) {error.Key}");
    }

    static IEnumerable<string> Numbers(DayRecord[] days) =>
    [
        $"{days[0].Set}", $"{days[0].Day}", $"{days.Count(static day => day.IsWon)}/{days.Length}",
        Middle(days, static day => day.Health, "0.00"), Middle(days, static day => day.Hall, "0.00"), Middle(days, static day => day.MostFoes),
        Middle(days, static day => day.Walls), Middle(days, static day => day.Pigs), Middle(days, static day => day.Earned),
        Middle(days, static day => day.Spent),
        Middle(days, static day => day.Coins),
        Middle(days, static day => day.Gems),
        Middle(days, static day => day.Seconds),
        Middle(days, static day => 100 * day.Waited / MathF.Max(day.Seconds, 1)) + " %",
    ];

    static string Middle(DayRecord[] days, Func<DayRecord, float> number, string format = "0")
    {
        var sorted = days.Select(number).Order().ToArray();
        return ((sorted[(sorted.Length - 1) / 2] + sorted[sorted.Length / 2]) / 2).ToString(format, CultureInfo.InvariantCulture);
    }

    /// <summary>The most usual first.</summary>
    static string Purchases(DayRecord[] days)
    {
        var bought = days.SelectMany(static day => day.Bought)
            .GroupBy(static what => what)
            .OrderByDescending(static what => what.Count())
            .Select(what => what.Count() == 1 ? what.Key : $"{what.Count()} {what.Key}");
        var list = string.Join(", ", bought);
        return days.Length == 1 || list.Length <= LongestList ? list : list[..LongestList] + " …";
    }

    static void Line(params string[] cells) =>
        Console.WriteLine(string.Concat(cells[..^1].Select(static (cell, i) => cell.PadLeft(i < 2 ? 4 : 8))) + "  " + cells[^1]);
}
