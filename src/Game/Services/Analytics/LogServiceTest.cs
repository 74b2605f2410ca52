/*
 * On the first run, reports level 1 of the active set as started to both analytics receivers,
 * provided that the saved day is 1.
 */
using System.Text.RegularExpressions;

namespace Fenholt.Services;

/// <summary>Reports the second day of each set. Days count from 0.</summary>
public sealed partial class LogServiceTest : Component
{
    UserDataAccessService _data = null!;

    [Inject]
    public void Construct(UserDataAccessService data) => _data = data;

    protected override void OnFirstRun()
    {
        var day = _data.progress.current_active_day;
        // Takes the first group of digits: "set12_3" gives 12. A text without digits, or a number
        // too large for an int, gives 0.
        var setNumber = int.TryParse(Digits().Match(_data.progress.current_active_set).Value, out var number) ? number : 0;
        if (day != 1) return;
        FacebookLogger.LevelStarted(setNumber, 1, "level_started");
        AnalyticsEvents.LevelStarted(setNumber, 1);
    }

    [GeneratedRegex(@"\d+")]
    private static partial Regex Digits();
}
