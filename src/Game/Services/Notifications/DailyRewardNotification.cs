/*
 * Keeps one reminder scheduled for the waiting gift, with its id and delivery time in the
 * preferences, where the next start finds them. Begin registers the channel, checks whether a
 * reminder opened the game and starts a routine that looks at the stored time every second.
 * Shortly before delivery the routine replaces the reminder with one a day later, so it does not
 * fire while the game is running.
 */
namespace Fenholt.Services;

/// <summary>Reminds the player of a waiting gift, but never at night.</summary>
public sealed class DailyRewardNotification(INotificationManager notificationManager, IRoutineRunner routineRunner, Preferences preferences)
{
    public const string ChanelId = "Reward";
    const string SavedIdKey = "RewardIdKey", SavedDateKey = "RewardDateKey";
    const int None = -99;

    static readonly TimeSpan s_closeToDelivery = TimeSpan.FromSeconds(10);

    /// <summary>The player has opened the latest reminder.</summary>
    public bool IsNotificationClicked { get; set; }

    public DateTime? DateDeliveryNotification
    {
        get => preferences.GetTime(SavedDateKey);
        set => preferences.SetTime(SavedDateKey, value);
    }

    World World => routineRunner.World;

    public void Begin(int? openedFrom)
    {
        notificationManager.InitializeChannel(ChanelId, "Reward Notifications", "Reminds players to claim their rewards", Importance.High);
        if (openedFrom is { } id) NoticeClick(id);
        routineRunner.StartRoutine(GoOnDaily());
    }

    public void NoticeClick(int id)
    {
        // An id that a later push has replaced no longer matches and is ignored.
        if (id != preferences.GetInt(SavedIdKey, None)) return;
        Log.Info("REWARD NOTIFICATION HAS BEEN CLICKED!");
        IsNotificationClicked = true;
    }

    public void PushRewardNotification(DateTime time)
    {
        if (preferences.GetInt(SavedIdKey, None) is var old and not None) notificationManager.RemoveNotification(old);
        time = ByDay(time);
        preferences.SetInt(SavedIdKey, notificationManager.SendNotification(
            ChanelId, Phrase.Of("reminder.Reward.title"), Phrase.Of("reminder.Reward.text"), time));
        // Stores the time after the shift by ByDay, because the routine must compare with the real
        // delivery.
        DateDeliveryNotification = time;
    }

    /// <summary>
    /// Moves 22:00 or later to the next morning, and anything before 8:00 to the same day's
    /// morning. 23:30 on the 4th lands on the 5th, while 21:59 stays.
    /// </summary>
    DateTime ByDay(DateTime time)
    {
        var morning = TimeSpan.FromHours(World.Random.Range(8, 11)) + TimeSpan.FromMinutes(World.Random.Range(5, 50));
        if (time.Hour >= 22) time = time.Date.AddDays(1) + morning;
        return time.Hour <= 7 ? time.Date + morning : time;
    }

    IEnumerator<Wait> GoOnDaily()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            if (DateDeliveryNotification is not { } delivery) continue;
            var left = delivery - World.Clock.GetLocalNow().DateTime;
            // The window is wider than the pause of one second, so a late pass still hits it.
            // Times already past are left alone.
            if (left > TimeSpan.Zero && left <= s_closeToDelivery) PushRewardNotification(delivery.AddHours(24));
        }
    }
}
