namespace Fenholt.Services;

/// <summary>Takes notes of what players do.</summary>
public interface IAnalyticsService
{
    /// <summary>Whose notes these are; it names nobody.</summary>
    string UserId { get; }

    /// <summary>Where the player can read what was noted of him.</summary>
    Task<string> GetPrivacyAddress();

    void SetCollection(bool isOn);
    void Record(string name, params ReadOnlySpan<(string Name, object? Value)> parameters);
}

/// <summary>Hears of great moments for friends and followers.</summary>
public interface ISocialSdk
{
    bool IsInitialized { get; }

    void Initialize(Action onDone, Action<bool> onHideGame);
    void ActivateApp();
    void LogAppEvent(string name, float? valueToSum, IReadOnlyDictionary<string, object?> parameters);
    void LogIn(IReadOnlyList<string> permissions, Action<string> onResult);
    void LogOut();
}
