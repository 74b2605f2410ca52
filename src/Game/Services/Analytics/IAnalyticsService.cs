namespace Fenholt.Services;

/// <summary>Records what players do.</summary>
public interface IAnalyticsService
{
    /// <summary>An anonymous id of the player.</summary>
    string UserId { get; }

    /// <summary>The address at which the player can read his records.</summary>
    Task<string> GetPrivacyAddress();

    void SetCollection(bool isOn);
    void Record(string name, params ReadOnlySpan<(string Name, object? Value)> parameters);
}

/// <summary>Receives events that players may want to share.</summary>
public interface ISocialSdk
{
    bool IsInitialized { get; }

    void Initialize(Action onDone, Action<bool> onHideGame);
    void ActivateApp();
    void LogAppEvent(string name, float? valueToSum, IReadOnlyDictionary<string, object?> parameters);
    void LogIn(IReadOnlyList<string> permissions, Action<string> onResult);
    void LogOut();
}
