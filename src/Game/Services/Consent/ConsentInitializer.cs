namespace Fenholt.Services;

/// <summary>
/// A start-up step that may ask the player a question. It asks only once, and not at all if the game runs without a
/// player, as in tests.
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

    /// <summary>Returns once the remote values have been loaded or loading has failed.</summary>
    protected Task WaitForRemoteValues() => World.Tasks.WaitWhile(() => !_remoteConfigProvider.HasFinishedLoading);
}
