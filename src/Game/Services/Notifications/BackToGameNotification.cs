namespace Fenholt.Services;

/// <summary>Reminds a player who has not played for some days. Each start postpones it.</summary>
public sealed class BackToGameNotification(INotificationManager notificationManager, Preferences preferences, World world, int pushAfterDays)
{
    public const string ChanelId = "BackToGame";
    const string SavedKey = "BackKey";
    const int None = -99;

    public void Renew()
    {
        notificationManager.InitializeChannel(ChanelId, "Back to game notification", "Reminds players to game", Importance.High);
        if (preferences.GetInt(SavedKey, None) is var old and not None) notificationManager.RemoveNotification(old);
        var id = notificationManager.SendNotification(
            ChanelId, Phrase.Of("reminder.BackToGame.title"), Phrase.Of("reminder.BackToGame.text"), PushDate());
        preferences.SetInt(SavedKey, id);
    }

    /// <summary>A random time between 8:00 and 21:00 on that day.</summary>
    DateTime PushDate() =>
        world.Clock.GetLocalNow().Date.AddDays(pushAfterDays).AddHours(world.Random.Range(8, 21)).AddMinutes(world.Random.Range(5, 50));
}
