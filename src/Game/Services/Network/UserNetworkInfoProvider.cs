/*
 * Gathers the player's network facts in one pass: reachability first, then the IP address, then
 * the country found for that address, and from it the EU membership. Initialize must have finished
 * before the result is read through GetLastUserNetworkInfoResultSafe, which throws otherwise. A
 * small component runs the same check as a step of the start.
 */
namespace Fenholt.Services;

/// <summary>Checks at start-up whether the player is online and in which country.</summary>
public sealed class UserNetworkInfoProvider(IIpProvider ipProvider, ICountryCodeProvider countryCodeProvider, IWebClient web) : IWebRequester
{
    public UserNetworkInfo LastUserNetworkInfoResult { get; private set; }
    public bool IsRequestDone { get; private set; }
    public Exception? Error { get; private set; }

    /// <summary>Checked anew at each call.</summary>
    public bool IsInternetConnectionOn => web.ReachesNetwork;

    public UserNetworkInfo GetLastUserNetworkInfoResultSafe()
    {
        // The result is handed out only after a finished check without an error. An error's
        // message is passed on in a new exception.
        if (IsRequestDone && Error is null) return LastUserNetworkInfoResult;
        throw new InvalidOperationException(IsRequestDone
            ? Error!.Message
            : "UserNetworkInfoProvider`s update request should be successfully done before GetLastUserNetworkInfoResultSafe method call!");
    }

    public async Task<OperationEndStatus> Initialize()
    {
        // Read once, so that the whole result rests on the same answer even if the network changes
        // during the requests.
        var isReachable = IsInternetConnectionOn;
        var (ip, country) = ("", "");
        // Being offline is not a failure: both requests are skipped, and the check succeeds with
        // empty texts and IsInEU false.
        if (isReachable)
        {
            await ipProvider.UpdateIp();
            if (!HasAnswered(ipProvider)) return Fail();
            ip = ipProvider.LastIpUpdateResult;
            // Needs the address from the step before. That may be null if the request ended with
            // an error, and the country is then asked for without one.
            await countryCodeProvider.UpdateCountryCode(ip);
            if (!HasAnswered(countryCodeProvider)) return Fail();
            country = countryCodeProvider.LastCountryCodeUpdateResult;
        }
        LastUserNetworkInfoResult = new(ip ?? "", country ?? "", isReachable && EUMemberingChecker.IsInEU(country), isReachable);
        IsRequestDone = true;
        Log.Info($"UserNetworkInfo updated: \n{LastUserNetworkInfoResult}");
        return OperationEndStatus.Success;

        // Keeps what is known so far, for example the address when only the country is missing.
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

    /// <summary>A request that ended with an error counts as answered, so that the start goes on.</summary>
    bool HasAnswered(IWebRequester provider)
    {
        // The provider's error is taken over only if its request has not ended. Initialize then
        // stops with Failed.
        if (!provider.IsRequestDone) Error = provider.Error;
        else CheckIsHaveError();
        return provider.IsRequestDone;
    }
}

/// <summary>Runs the check as a step of the start.</summary>
public sealed class UserNetworkInfoProviderInitializer : Component, IInitializable
{
    UserNetworkInfoProvider _userNetworkInfoProvider = null!;

    public bool criticalService { get; init; }

    [Inject]
    public void Construct(UserNetworkInfoProvider userNetworkInfoProvider) => _userNetworkInfoProvider = userNetworkInfoProvider;

    public Task<OperationEndStatus> Initialize() => _userNetworkInfoProvider.Initialize();
}
