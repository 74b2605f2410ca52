using System.Globalization;

namespace Fenholt.Data;

/// <summary>Describes a save to the player when he has to choose between two.</summary>
/// <param name="Level">The hero's level. A defeat reduces the day, but not the level and the experience.</param>
/// <param name="Clock">The time of day in the game, in seconds after midnight; 0 if the day has not begun yet.</param>
/// <param name="SavedAt">In local time; null if unknown.</param>
public readonly record struct SaveSummary(int SetsWon, int Level, int Experience, int Day, int Clock, int Coins, DateTime? SavedAt)
{
    public static SaveSummary Of(UserFullData document, DateTime? savedAt)
    {
        var set = document.user_progress?.maps?.GetValueOrDefault(
            DataStrings.Levels.genMapIdByNum(1))?.sets?.GetValueOrDefault(DataStrings.Levels.genSetIdByNum(1));
        var day = set?.user_set_progress?.curren_set_try;
        var hero = SaveCheck.HeroOf(document);
        return new(
            document.all_sets_pass_count,
            hero?.level ?? 0,
            hero?.xp ?? 0,
            (day?.day_num ?? 0) + 1,
            day?.day_clock ?? 0,
            document.resources?.GetValueOrDefault(DataStrings.Resources.coins)?.value ?? 0,
            savedAt);
    }

    /// <summary>Compares the progress. If it is equal, the newer save is ahead.</summary>
    public bool IsAheadOf(SaveSummary other) =>
        (SetsWon, Level, Experience, Day, Clock, SavedAt ?? default)
            .CompareTo((other.SetsWon, other.Level, other.Experience, other.Day, other.Clock, other.SavedAt ?? default)) > 0;

    public Phrase Words => Phrase.Of(
        "save.summary", ("day", Day), ("hour", Clock > 0 ? TimeSpan.FromSeconds(Clock).ToString(@"h\:mm", CultureInfo.InvariantCulture) : "none"),
        ("coins", Coins), ("time", SavedAt?.ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture) ?? "-"));
}
