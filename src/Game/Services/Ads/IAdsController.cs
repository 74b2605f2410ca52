namespace Fenholt.Services;

/// <summary>Adverts as a whole: whether they are set up, and whether the player has them switched on.</summary>
public interface IAdsController
{
    bool IsInitialized { get; }
    EnableStateController EnableStateController { get; }
    void Initialize();

    /// <summary>What one shown advert has brought.</summary>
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

/// <summary>Shows videos that pay the player for watching.</summary>
public interface IRewardedAdsController
{
    /// <summary>Whether the player has adverts at all.</summary>
    bool IsOn => false;

    bool IsRewardedVideoAvaliable(bool forceCheck);

    /// <param name="onRewardCallback">Also called at once when adverts are off, unless the show is forced.</param>
    void ShowRewardedVideo(Action? onRewardCallback, Action? onCloseAdCallback, Action? onAdShowErrorCallback, bool forceShow);
}
