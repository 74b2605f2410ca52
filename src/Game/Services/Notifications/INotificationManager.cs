namespace Fenholt.Services;

public interface INotificationManager
{
    DailyRewardNotification DailyRewardNotification { get; }

    /// <returns>The id with which the reminder can be cancelled.</returns>
    int SendNotification(string channelId, Phrase title, Phrase text, DateTime fireTime);
    void InitializeChannel(string id, string name, string description, Importance importance);
    void RemoveNotification(int id);
}

public interface IRoutineRunner
{
    World World { get; }
    Routine StartRoutine(IEnumerator<Wait> routine);
}

/// <summary>Runs routines for objects that are not part of a scene.</summary>
public sealed class RoutineRunner : Component, IRoutineRunner;
