using System.Text.Json;
using System.Text.Json.Serialization;

namespace Fenholt.Services;

/// <summary>
/// Collects reminders, because this platform cannot show any while the game is closed. The menu shows those that have
/// become due, and a click there opens them.
/// </summary>
public sealed class LocalNotifications : INotificationPlatform
{
    const string Key = "reminders";

    readonly Preferences _preferences;
    readonly TimeProvider _clock;
    readonly List<Reminder> _scheduled;
    readonly List<Reminder> _delivered = [];

    public LocalNotifications(Preferences preferences, TimeProvider clock)
    {
        (_preferences, _clock) = (preferences, clock);
        try { _scheduled = JsonSerializer.Deserialize(preferences.GetString(Key, "[]"), ReminderJson.Default.ListReminder) ?? []; }
        catch (JsonException) { _scheduled = []; }
        Deliver();
    }

    /// <summary>The player has clicked a reminder in the menu.</summary>
    public event Action<int>? Opened;

    public int? OpenedFrom { get; private set; }
    public bool HasPermission => true;

    public void RequestPermission() { }
    public void Register(NotificationChannel channel) { }

    public void Schedule(Notification notification)
    {
        _scheduled.Add(new(notification.Id, notification.Channel, notification.FireTime));
        Save();
    }

    public void Cancel(int id)
    {
        if (_scheduled.RemoveAll(reminder => reminder.Id == id) > 0) Save();
    }

    /// <summary>Does nothing: reminders in the menu have not been seen yet.</summary>
    public void CancelAllDisplayed() { }

    /// <summary>The reminders that have become due since the last call, only the latest of each channel.</summary>
    public IReadOnlyList<(int Id, string Channel)> TakeDelivered()
    {
        Deliver();
        (int, string)[] news = [.. _delivered.GroupBy(static x => x.Channel).Select(static kind => (kind.Last().Id, kind.Key))];
        _delivered.Clear();
        return news;
    }

    public void Open(int id)
    {
        OpenedFrom = id;
        Opened?.Invoke(id);
    }

    void Deliver()
    {
        var now = _clock.GetLocalNow().DateTime;
        var due = _scheduled.FindAll(reminder => reminder.FireTime <= now);
        if (due.Count == 0) return;
        _delivered.AddRange(due);
        _scheduled.RemoveAll(due.Contains);
        Save();
    }

    void Save() => _preferences.SetString(Key, JsonSerializer.Serialize(_scheduled, ReminderJson.Default.ListReminder));
}

sealed record Reminder(int Id, string Channel, DateTime FireTime);

/// <summary>Generated at build time, because compiling the serializer would slow down every start.</summary>
[JsonSerializable(typeof(List<Reminder>))]
sealed partial class ReminderJson : JsonSerializerContext;
