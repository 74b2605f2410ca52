using System.Globalization;

namespace Fenholt.Data;

/// <summary>What tells a player which of two saves is which.</summary>
/// <param name="SavedAt">In his own time; none where nobody knows.</param>
public readonly record struct SaveSummary(int Day, int Coins, DateTime? SavedAt)
{
    public static SaveSummary Of(UserFullData document, DateTime? savedAt)
    {
        var set = document.user_progress?.maps?.GetValueOrDefault(
            DataStrings.Levels.genMapIdByNum(1))?.sets?.GetValueOrDefault(DataStrings.Levels.genSetIdByNum(1));
        return new(
            (set?.user_set_progress?.curren_set_try?.day_num ?? 0) + 1,
            document.resources?.GetValueOrDefault(DataStrings.Resources.coins)?.value ?? 0,
            savedAt);
    }

    public Phrase Words =>
        Phrase.Of("save.summary", ("day", Day), ("coins", Coins), ("time", SavedAt?.ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture) ?? "-"));
}
