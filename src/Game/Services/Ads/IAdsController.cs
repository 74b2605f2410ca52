namespace Fenholt.Services;

/// <summary>Tells whether adverts are initialised and switched on.</summary>
public interface IAdsController
{
    bool IsInitialized { get; }
    EnableStateController EnableStateController { get; }
    void Initialize();

    /// <summary>Raised with the income from one advert.</summary>
    event Action<double>? OnImpressionValueReady;
}

public interface IInterstitialAdsController
{
    void ShowInterstitialAd();
}

public interface IBottomBannerAdsController
{
    void ShowBottomBanner();
    void HideBottomBanner();
}

/// <summary>Shows videos that reward the player for watching.</summary>
public interface IRewardedAdsController
{
    /// <summary>Whether videos are shown at all.</summary>
    bool IsOn => false;

    bool IsRewardedVideoAvaliable(bool forceCheck);

    /// <param name="onRewardCallback">Also called at once when adverts are off, unless the show is forced.</param>
    void ShowRewardedVideo(Action? onRewardCallback, Action? onCloseAdCallback, Action? onAdShowErrorCallback, bool forceShow);
}
