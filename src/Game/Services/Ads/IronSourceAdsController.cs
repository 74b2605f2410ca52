/*
 * Passes the player's consent and age to the advert platform, then loads, shows and reloads the
 * adverts. For a rewarded video, ShowRewardedVideo puts the caller's callbacks in a queue, and the
 * platform's events lead through End to GetRewardedAdHandler, which finds the callbacks that
 * belong to the event. The queue, the last advert's info and the callbacks held between two events
 * form one shared state and must change together. Initialize has to run before IsOn can be true.
 */
namespace Fenholt.Services;

/// <summary>Shows all adverts of the game. The callbacks of a rewarded advert are kept until the platform reports how it ended.</summary>
public sealed class IronSourceAdsController : IAdsController, IInterstitialAdsController, IRewardedAdsController, IBottomBannerAdsController
{
    public static readonly string s_applicationKey = "000000000";

    static readonly string[] s_childKeys =
    [
        "is_deviceid_optout", "is_child_directed", "Google_Family_Self_Certified_SDKS", "AppLovin_AgeRestrictedUser", "AdMob_TFCD",
        "Meta_Mixed_Audience", "Vungle_coppa", "DT_IsChild", "DT_COPPA", "Mintegral_COPPA",
    ];

    readonly IAdsPlatform _platform;
    readonly AgeForm _ageForm;
    readonly GDPRForm _GDPRForm;
    readonly NoInternetFormProvider formProvider;
    /// <summary>
    /// Callbacks wait here in the order of the requests until the first event of their advert takes
    /// them out.
    /// </summary>
    readonly Queue<RewardedAdEventHandlers> _rewardedAdEventHandlersQueue = [];
    AdInfo? _previousAdInfo;
    /// <summary>
    /// Holds the callbacks between the first and the second event of one advert, when they have
    /// already left the queue.
    /// </summary>
    RewardedAdEventHandlers _tempRewardedAdHandlers;

    public IronSourceAdsController(
        GDPRForm GDPRFormController, AgeForm ageForm, NoInternetFormProvider formProvider, IAdsPlatform platform, Preferences preferences)
    {
        (_GDPRForm, _ageForm, this.formProvider, _platform) = (GDPRFormController, ageForm, formProvider, platform);
        EnableStateController = new(preferences);
        platform.InitializationCompleted += OnSdkInitialized;
        platform.BannerLoadFailed += error => { if (bannerAdsEnabled) throw new InvalidOperationException(error); };
        // A banner loaded in advance is hidden as soon as it arrives.
        platform.BannerLoaded += () => { if (bannerAdsEnabled) HideBottomBanner(); };
        // Fetches the next one as soon as the last is closed, since showing requires an advert
        // that is already loaded.
        platform.InterstitialClosed += () => platform.Load(AdUnit.Interstitial);
        platform.RewardedVideoRewarded += info => End(info, static handlers => handlers.OnRewarded);
        platform.RewardedVideoClosed += info => End(info, static handlers => handlers.OnClosed);
        platform.RewardedVideoShowFailed += OnShowFailed;
        platform.ImpressionReady += info => OnImpressionValueReady?.Invoke(info.Revenue);
    }

    public event Action<double>? OnImpressionValueReady;

    /// <summary>Whether a banner is loaded in advance, so that it can be shown later.</summary>
    public bool bannerAdsEnabled { get; init; }

    public bool IsInitialized { get; private set; }
    public EnableStateController EnableStateController { get; }

    /// <summary>
    /// Also false before Initialize, so an unforced rewarded request made that early pays out at
    /// once without a video.
    /// </summary>
    public bool IsOn => EnableStateController.IsEnabled && IsInitialized;

    public void Initialize()
    {
        var isGiven = _GDPRForm.IsCanCollectData;
        // An unknown age is treated like a child's. Both answers become words because the platform
        // takes its metadata as text.
        var (consent, child) = (Word(isGiven), Word(_ageForm.IsAgeUnknown || _ageForm.IsChild));
        Log.Info("Start initializing IronSource Ads.");
        Log.Info($"IsAgeUnknown: {_ageForm.IsAgeUnknown}\nIs Can Collect Data: {consent}\nIs Directed To Children: {child}");
        foreach (var key in s_childKeys) _platform.SetMetaData(key, child);
        _platform.SetConsent(isGiven);
        _platform.SetMetaData("AdMob_TFUA", consent);
        _platform.SetMetaData("Facebook_IS_CacheFlag", "IMAGE");
        _platform.SetMetaData("is_test_suite", "enable");
        _platform.SetAdapterDebugging(true);
        _platform.TrackNetworkState(true);
        _platform.Initialize(s_applicationKey, AdUnit.Interstitial, AdUnit.Banner, AdUnit.RewardedVideo);
        // Set once the platform has been called, without waiting for its report of completion.
        // Whether an advert can be shown is therefore asked separately through IsReady.
        IsInitialized = true;

        static string Word(bool value) => value ? "true" : "false";
    }

    public void ShowInterstitialAd()
    {
        if (!IsOn) return;
        if (_platform.IsReady(AdUnit.Interstitial))
        {
            _platform.Show(AdUnit.Interstitial);
            return;
        }
        // Requests an advert for a later call. This call shows nothing, even if the advert arrives
        // soon after.
        _platform.Load(AdUnit.Interstitial);
        Log.Error("Interstitial ad not ready!");
    }

    public void ShowBottomBanner()
    {
        if (!EnableStateController.IsEnabled) return;
        _platform.Load(AdUnit.Banner);
        _platform.Show(AdUnit.Banner);
        Log.Info("Show bottom banner.");
    }

    public void HideBottomBanner()
    {
        if (!EnableStateController.IsEnabled) return;
        _platform.HideBanner();
        Log.Info("Hide bottom banner.");
    }

    /// <summary>
    /// A forced check passes over the switch and the initialisation, but a video must still be
    /// loaded.
    /// </summary>
    public bool IsRewardedVideoAvaliable(bool forceCheck) => (IsOn || forceCheck) && _platform.IsReady(AdUnit.RewardedVideo);

    public void ShowRewardedVideo(Action? onRewardCallback, Action? onCloseAdCallback, Action? onAdShowErrorCallback, bool forceShow)
    {
        // With adverts off the player gets the reward without a video. Only the reward callback is
        // called, so a caller must not wait for the close callback here.
        if (!IsOn && !forceShow)
        {
            onRewardCallback?.Invoke();
            return;
        }
        // Queued before the show, so the callbacks are in place for whatever event follows.
        // Without an error callback of its own, a failure opens the form for a missing connection.
        _rewardedAdEventHandlersQueue.Enqueue(new(onCloseAdCallback, onRewardCallback, onAdShowErrorCallback ?? formProvider.ShowForm));
        if (IsRewardedVideoAvaliable(forceShow))
        {
            _platform.Show(AdUnit.RewardedVideo);
            return;
        }
        // Takes the same way as a failure reported by the platform: callbacks leave the queue, the
        // error one is called and a new video is requested.
        OnShowFailed("Rewarded ad not ready!", null);
    }

    void OnSdkInitialized()
    {
        Log.Info("IronSource AdsInitialized!");
        _platform.ValidateIntegration();
        // Loaded even when adverts are off, because a forced request can still show a video.
        _platform.Load(AdUnit.RewardedVideo);
        if (EnableStateController.IsEnabled)
        {
            _platform.Load(AdUnit.Banner);
            _platform.Load(AdUnit.Interstitial);
        }
        else _platform.DestroyBanner();
    }

    void OnShowFailed(string error, AdInfo? info)
    {
        Log.Error(error);
        End(info, static handlers => handlers.OnError);
    }

    /// <summary>
    /// The argument way picks one callback from the set that was found, and a missing one is passed
    /// over. The next video is requested afterwards.
    /// </summary>
    void End(AdInfo? info, Func<RewardedAdEventHandlers, Action?> way)
    {
        way(GetRewardedAdHandler(info))?.Invoke();
        _platform.Load(AdUnit.RewardedVideo);
    }

    /// <summary>The events "rewarded" and "closed" arrive in any order. They belong to the same advert if the auction id is the same.</summary>
    RewardedAdEventHandlers GetRewardedAdHandler(AdInfo? info)
    {
        // Suppose "rewarded" arrives for auction A: the previous id differs, so callbacks are
        // dequeued and held. When "closed" arrives for A, the ids match and the held ones are
        // returned. An event without info never matches and always takes from the queue.
        var isSecondNews = info is not null && _previousAdInfo?.AuctionId == info.AuctionId;
        _previousAdInfo = info;
        if (isSecondNews)
        {
            // No third event follows, so the callbacks can be released.
            var last = _tempRewardedAdHandlers;
            _tempRewardedAdHandlers = default;
            return last;
        }
        if (!_rewardedAdEventHandlersQueue.TryDequeue(out var next))
            throw new InvalidOperationException(
                "The RewardedAd event was raised, but there is no handler for this event in the _rewardedAdEventHandlersQueue!");
        return _tempRewardedAdHandlers = next;
    }

    /// <summary>
    /// A value type, so clearing the held set to default leaves three empty callbacks, which End
    /// passes over.
    /// </summary>
    readonly record struct RewardedAdEventHandlers(Action? OnClosed, Action? OnRewarded, Action? OnError);
}
