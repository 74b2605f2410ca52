/*
 * Numbers the reminders from a counter in the preferences, which goes on across starts, and hands
 * them to the platform. The constructor creates two kinds of reminder and passes itself to them,
 * and the daily one schedules and cancels through it. Initialize sets them going and asks for
 * permission last.
 */
namespace Fenholt.Services;

/// <summary>Schedules the game's reminders and gives each an id.</summary>
public sealed class NotificationManager : INotificationManager
{
    const string SAVED_ID_KEY = "NOTIFICATION_ID_KEY", SEND_PERMISSION_KEY = "SEND_PERMISSION_KEY";

    readonly INotificationPlatform _platform;
    readonly Preferences _preferences;
    readonly BackToGameNotification _backToGameNotification;

    public NotificationManager(IRoutineRunner routineRunner, INotificationPlatform platform, Preferences preferences)
    {
        (_platform, _preferences) = (platform, preferences);
        // Both receive this object before its constructor has ended, so the platform and the
        // preferences must be assigned first.
        _backToGameNotification = new(this, preferences, routineRunner.World, pushAfterDays: 3);
        DailyRewardNotification = new(this, routineRunner, preferences);
    }

    public DailyRewardNotification DailyRewardNotification { get; }

    bool IsSendPermission
    {
        get => _preferences.GetInt(SEND_PERMISSION_KEY) > 0;
        set => _preferences.SetInt(SEND_PERMISSION_KEY, value ? 1 : -1);
    }

    /// <summary>Must be called once at each start.</summary>
    public void Initialize()
    {
        _platform.CancelAllDisplayed();
        _backToGameNotification.Renew();
        DailyRewardNotification.Begin(_platform.OpenedFrom);
        // Begin handles the reminder that started the game, this event those opened later. A
        // second call of Initialize would subscribe twice.
        _platform.Opened += DailyRewardNotification.NoticeClick;
        NotificationPermission();
    }

    public int SendNotification(string channelId, Phrase title, Phrase text, DateTime fireTime)
    {
        var id = _preferences.GetInt(SAVED_ID_KEY);
        // Counting up before scheduling means that a failure there leaves a gap instead of an id
        // used twice.
        _preferences.SetInt(SAVED_ID_KEY, id + 1);
        _platform.Schedule(new(id, channelId, title, text, fireTime));
        Log.Info($"SEND {channelId} NOTIFICATION ID: {id}. Push date: {fireTime}.");
        return id;
    }

    public void InitializeChannel(string id, string name, string description, Importance importance) =>
        _platform.Register(new(id, name, description, importance));

    public void RemoveNotification(int id)
    {
        _platform.Cancel(id);
        Log.Info($"Notification with ID: {id} removed.");
    }

    /// <summary>Asks the player for permission, but only once.</summary>
    public void NotificationPermission()
    {
        if (IsSendPermission || _platform.HasPermission) return;
        _platform.RequestPermission();
        // Set whatever the player answers, so a refusal does not bring the question back at the
        // next start.
        IsSendPermission = true;
    }
}
