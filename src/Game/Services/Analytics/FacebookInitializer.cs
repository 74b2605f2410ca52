/*
 * Hands the SDK to FacebookLogger when the component is created, then activates the app, after
 * initialising the SDK if that has not been done. Login is a separate path: TrySignin asks for
 * perms, and AuthCallback stores the result and runs the waiting handlers.
 */
namespace Fenholt.Services;

/// <summary>Initialises the social service. Players do not have to log in.</summary>
public sealed class FacebookInitializer : Component
{
    /// <summary>Called once, after the next login.</summary>
    public event Action? OnCallback;
    public List<string> perms = ["public_profile"];

    ISocialSdk _sdk = null!;

    public string? LoginResult { get; private set; }

    [Inject]
    public void Construct(ISocialSdk sdk) => _sdk = sdk;

    public void TrySignin() => _sdk.LogIn(perms, AuthCallback);

    public void SignOut()
    {
        _sdk.LogOut();
        LoginResult = null;
    }

    protected override void OnCreated()
    {
        FacebookLogger.Sdk = _sdk;
        if (_sdk.IsInitialized) _sdk.ActivateApp();
        else _sdk.Initialize(InitCallback, static _ => { });
    }

    void InitCallback()
    {
        if (!_sdk.IsInitialized)
        {
            Log.Info("Failed to Initialize the Facebook SDK");
            return;
        }
        _sdk.ActivateApp();
        EngineHelper.ColorLog("facebook initialized");
    }

    void AuthCallback(string result)
    {
        LoginResult = result;
        Log.Info("Callbacking");
        // The event is emptied before the handlers run, so one that subscribes again during the
        // call is kept for the next login.
        var callback = OnCallback;
        OnCallback = null;
        callback?.Invoke();
    }
}
