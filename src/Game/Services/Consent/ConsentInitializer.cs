namespace Fenholt.Services;

/// <summary>
/// A step of the start that may have a question for the player. It is asked once, and never where nobody sits before the
/// screen: that counts as answered.
/// </summary>
public abstract class ConsentInitializer : Component, IInitializable
{
    protected RemoteConfigProvider _remoteConfigProvider = null!;
    protected Preferences Preferences { get; private set; } = null!;
    AppHost _host = null!;

    public bool criticalService { get; init; }

    protected abstract string ShownKey { get; }

    protected bool IsAlreadyShown
    {
        get => Preferences.GetInt(ShownKey) == 1 || !_host.HasPlayer;
        set => Preferences.SetInt(ShownKey, value ? 1 : 0);
    }

    [Inject]
    public void ConstructConsent(RemoteConfigProvider remoteConfigProvider, Preferences preferences, AppHost host) =>
        (_remoteConfigProvider, Preferences, _host) = (remoteConfigProvider, preferences, host);

    public abstract Task<OperationEndStatus> Initialize();

    /// <summary>Goes on without them if they never come.</summary>
    protected Task WaitForRemoteValues() => World.Tasks.WaitWhile(() => !_remoteConfigProvider.HasFinishedLoading);
}
