namespace Fenholt.Services;

public enum Importance { None, Low, Default, High }

public sealed record NotificationChannel(string Id, string Name, string Description, Importance Importance);

/// <param name="Title">In the language that the player uses when the reminder is scheduled.</param>
public sealed record Notification(int Id, string Channel, Phrase Title, Phrase Text, DateTime FireTime);

/// <summary>Shows reminders while the game is closed.</summary>
public interface INotificationPlatform
{
    /// <summary>The id of the reminder that started the game, if there was one.</summary>
    int? OpenedFrom { get; }

    /// <summary>The player has opened a reminder while the game runs.</summary>
    event Action<int>? Opened;

    bool HasPermission { get; }

    void RequestPermission();
    void Register(NotificationChannel channel);
    void Schedule(Notification notification);
    void Cancel(int id);
    void CancelAllDisplayed();
}
