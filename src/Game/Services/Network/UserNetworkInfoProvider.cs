namespace Fenholt.Services;

/// <summary>Finds out once, at the start, whether the player is online and in which country.</summary>
public sealed class UserNetworkInfoProvider(IIpProvider ipProvider, ICountryCodeProvider countryCodeProvider, IWebClient web) : IWebRequester
{
    public UserNetworkInfo LastUserNetworkInfoResult { get; private set; }
    public bool IsRequestDone { get; private set; }
    public Exception? Error { get; private set; }

    /// <summary>Now, not at the start.</summary>
    public bool IsInternetConnectionOn => web.ReachesNetwork;

    public UserNetworkInfo GetLastUserNetworkInfoResultSafe()
    {
        if (IsRequestDone && Error is null) return LastUserNetworkInfoResult;
        throw new InvalidOperationException(IsRequestDone
            ? Error!.Message
            : "UserNetworkInfoProvider`s update request should be successfully done before GetLastUserNetworkInfoResultSafe method call!");
    }

    public async Task<OperationEndStatus> Initialize()
    {
        var isReachable = IsInternetConnectionOn;
        var (ip, country) = ("", "");
        if (isReachable)
        {
            await ipProvider.UpdateIp();
            if (!HasAnswered(ipProvider)) return Fail();
            ip = ipProvider.LastIpUpdateResult;
            await countryCodeProvider.UpdateCountryCode(ip);
            if (!HasAnswered(countryCodeProvider)) return Fail();
            country = countryCodeProvider.LastCountryCodeUpdateResult;
        }
        LastUserNetworkInfoResult = new(ip ?? "", country ?? "", isReachable && EUMemberingChecker.IsInEU(country), isReachable);
        IsRequestDone = true;
        Log.Info($"UserNetworkInfo updated: \n{LastUserNetworkInfoResult}");
        return OperationEndStatus.Success;

        OperationEndStatus Fail()
        {
            LastUserNetworkInfoResult = new(ip ?? "", country ?? "", false, isReachable);
            return OperationEndStatus.Failed;
        }
    }

    public void CheckIsHaveError()
    {
        if (Error is not null) IsRequestDone = true;
    }

    /// <summary>One that ended with an error counts: the game goes on with what it has.</summary>
    bool HasAnswered(IWebRequester provider)
    {
        if (!provider.IsRequestDone) Error = provider.Error;
        else CheckIsHaveError();
        return provider.IsRequestDone;
    }
}

/// <summary>Has the start wait for it.</summary>
public sealed class UserNetworkInfoProviderInitializer : Component, IInitializable
{
    UserNetworkInfoProvider _userNetworkInfoProvider = null!;

    public bool criticalService { get; init; }

    [Inject]
    public void Construct(UserNetworkInfoProvider userNetworkInfoProvider) => _userNetworkInfoProvider = userNetworkInfoProvider;

    public Task<OperationEndStatus> Initialize() => _userNetworkInfoProvider.Initialize();
}
