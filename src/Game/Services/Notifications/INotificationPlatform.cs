namespace Fenholt.Services;

public enum Importance { None, Low, Default, High }

public sealed record NotificationChannel(string Id, string Name, string Description, Importance Importance);

/// <param name="Title">As the player reads it, whatever he speaks when it is due.</param>
public sealed record Notification(int Id, string Channel, Phrase Title, Phrase Text, DateTime FireTime);

/// <summary>Reminds the player of the game while it is closed.</summary>
public interface INotificationPlatform
{
    /// <summary>The reminder through which the player has come, if it was one.</summary>
    int? OpenedFrom { get; }

    /// <summary>The same, while the game runs.</summary>
    event Action<int>? Opened;

    bool HasPermission { get; }

    void RequestPermission();
    void Register(NotificationChannel channel);
    void Schedule(Notification notification);
    void Cancel(int id);
    void CancelAllDisplayed();
}
