namespace Fenholt.Startup;

public enum UserAuthStatus { Unauthorized, Authorized }

public enum UserAuthProvider { Anonimous, GooglePlay }

/// <summary>Gives access to the cloud app and to the signed-in account.</summary>
public sealed class FirebaseServiceModule : Component
{
    const string AuthTokenKey = "authToken";

    public Environment choosedEnvironment;
    public List<FirabaseEnvironmentsConfig> firebaseEnvironments = [];

    ICloudPlatform _platform = null!;
    ProtectedPreferences _device = null!;
    CloudUser? _currentUser;

    public event Action<UserAuthStatus>? onUserAuthStatusChng;

    public ICloudApp? App { get; private set; }
    public ICloudAuth auth => App!.Auth;
    public string? userID => _currentUser?.UserId;
    public UserAuthProvider _authProvider { get; private set; }

    public UserAuthStatus authStatus
    {
        get;
        private set
        {
            field = value;
            onUserAuthStatusChng?.Invoke(value);
        }
    }

    public string AuthToken
    {
        get => _device.GetString(AuthTokenKey);
        private set => _device.SetString(AuthTokenKey, value);
    }

    [Inject]
    public void Construct(ICloudPlatform platform, ProtectedPreferences device)
    {
        _platform = platform;
        _device = device;
    }

    public async Task InitializeService()
    {
        var environment = firebaseEnvironments.Find(config => config.type == choosedEnvironment)
            ?? throw new InvalidOperationException($"Environment \"{choosedEnvironment}\" not found");
        var settings = environment.tryGetSettingsString();
        if (settings.Length == 0) Log.Error($"SettingsString get failed from environment config {choosedEnvironment}");
        var options = _platform.ReadOptions(settings);
        if (options is null) Log.Error("App options are incorrect");
        App = _platform.CreateApp(options) ?? throw new InvalidOperationException("FirebaseApp creation failed");
        Log.Info($"Firebase environment: {choosedEnvironment}. Project id: \"{App.Options.ProjectId}\"");

        var dependencies = await _platform.CheckAndFixDependenciesAsync();
        if (dependencies == CloudDependencies.Available) Log.Info("Firebase successfully initialized.");
        else Log.Error($"Firebase dependencies are not met: {dependencies}");
    }

    public OperationEndStatus TryContinuePreviousSession()
    {
        _currentUser = auth.CurrentUser;
        if (_currentUser is null) return OperationEndStatus.Failed;
        Log.Info($"Provider: {_currentUser.ProviderId}");
        Log.Info($"User authorized: {_currentUser.UserId}");
        Enter(_currentUser.IsAnonymous ? UserAuthProvider.Anonimous : UserAuthProvider.GooglePlay);
        return OperationEndStatus.Success;
    }

    /// <param name="formerUser">The owner of the save on this device. That account is used again if it exists and has no player name.</param>
    public async Task<OperationEndStatus> SingUpAnonymously(string? formerUser = null)
    {
        if (_currentUser is not null) return OperationEndStatus.Failed;
        var (status, user) = (OperationEndStatus.Failed, (CloudUser?)null);
        if (formerUser is not null) (status, user) = await Ask(() => auth.ReturnAsync(formerUser), "ReturnAsync");
        if (user is null) (status, user) = await Ask(auth.SignInAnonymouslyAsync, "SignInAnonymouslyAsync");
        if (user is null) return status;
        Log.Info($"User signed in successfully: {user.DisplayName} ({user.UserId})");
        _currentUser = user;
        Log.Info(
            $"(SignInManager) User signed in successfully: \nDisplayName: {user.DisplayName} \nUserId: {user.UserId} \nEmail: {user.Email} "
            + $"\nPhoneNumber: {user.PhoneNumber} \nPhotoUrl: {user.PhotoUrl} \nIsAnonymous: {user.IsAnonymous}");
        AuthToken = await auth.GetTokenAsync();
        Enter(UserAuthProvider.Anonimous);
        return status;
    }

    public async Task<OperationEndStatus> SignInWithGooglePlay(string googleAuthCode)
    {
        var (status, user) = await Ask(() => auth.SignInAsync(new CloudCredential(googleAuthCode)), "SignInAndRetrieveDataWithCredentialAsync");
        if (user is null) return status;
        Log.Info($"User signed in successfully: {user.DisplayName} ({user.UserId})");
        _currentUser = user;
        Enter(UserAuthProvider.GooglePlay);
        return status;
    }

    /// <summary>The account keeps its id and can now be opened from other devices.</summary>
    public async Task<OperationEndStatus> LinkAnonymousAccWithGoogleAcc(CloudCredential authCredentials)
    {
        if (auth.CurrentUser is null)
        {
            Log.Error("LinkWithGoogleCredentialAsync was canceled auth.CurrentUser is null");
            return OperationEndStatus.Failed;
        }
        var (status, user) = await Ask(() => auth.LinkAsync(authCredentials), "LinkWithGooglePlayCredentialAsync");
        if (user is null) return status;
        Log.Info($"User account linked successfully: {user.DisplayName} ({user.UserId})");
        _currentUser = user;
        _authProvider = UserAuthProvider.GooglePlay;
        return status;
    }

    /// <summary>Signs out and deletes the account.</summary>
    public async Task<OperationEndStatus> Unauthorize()
    {
        authStatus = UserAuthStatus.Unauthorized;
        var user = _currentUser ?? auth.CurrentUser;
        _currentUser = null;
        auth.SignOut();
        if (user is null) return OperationEndStatus.Success;
        try { await auth.DeleteAsync(user); }
        catch (Exception error) { Log.Exception(error, this); }
        return OperationEndStatus.Success;
    }

    void Enter(UserAuthProvider provider)
    {
        _authProvider = provider;
        authStatus = UserAuthStatus.Authorized;
    }

    static async Task<(OperationEndStatus, CloudUser?)> Ask(Func<Task<CloudUser>> call, string name)
    {
        try { return (OperationEndStatus.Success, await call()); }
        catch (OperationCanceledException)
        {
            Log.Error($"{name} was canceled.");
            return (OperationEndStatus.Cancelled, null);
        }
        catch (Exception error)
        {
            Log.Error($"{name} encountered an error: {error}");
            return (OperationEndStatus.Failed, null);
        }
    }
}
