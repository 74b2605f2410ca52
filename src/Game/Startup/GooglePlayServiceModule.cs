namespace Fenholt.Startup;

/// <summary>Signs the player in to the games platform and gets the codes with which he signs in to the cloud.</summary>
public sealed class GooglePlayServiceModule : Component
{
    const int CodePollMilliseconds = 100;
    const int CodePolls = 51;

    IGamesPlatform _platform = null!;

    public bool initialized { get; private set; }

    [Inject]
    public void Construct(IGamesPlatform platform) => _platform = platform;

    public Task InitializeService()
    {
        try
        {
            _platform.Initialize(requestIdToken: true, requestServerAuthCode: true);
            initialized = true;
        }
        catch (Exception error)
        {
            Log.Error($"Google play service can't initialize. Error: {error}");
            initialized = false;
        }
        return Task.CompletedTask;
    }

    public async Task<OperationEndStatus> Authenticate()
    {
        if (!initialized) return OperationEndStatus.Failed;
        try
        {
            var signedIn = await AuthWithGooglePlayAsync();
            // Not an error: most players have no profile.
            Log.Info(signedIn ? "Google auth success" : "Google auth failed");
            return signedIn ? OperationEndStatus.Success : OperationEndStatus.Failed;
        }
        catch (Exception error)
        {
            Log.Error($"Authentication with google failed with exception {error.Message}");
            return OperationEndStatus.Failed;
        }
    }

    public Task<bool> AuthWithGooglePlayAsync() => _platform.SignInAsync();

    /// <returns>Null when no code comes within five seconds.</returns>
    public async Task<string?> GetAuthCode()
    {
        var request = _platform.GetServerAuthCodeAsync();
        for (var poll = 0; poll < CodePolls; poll++)
        {
            await World.Tasks.Delay(CodePollMilliseconds, this);
            if (request.IsCompleted) return request.IsCompletedSuccessfully ? request.Result : null;
        }
        Log.Error("Auth code receiving failed. Waiting is too long");
        return null;
    }

    /// <summary>The player stays signed in to the platform itself.</summary>
    public Task<OperationEndStatus> Unauthorize() =>
        Task.FromResult(initialized ? OperationEndStatus.Success : OperationEndStatus.Failed);
}
