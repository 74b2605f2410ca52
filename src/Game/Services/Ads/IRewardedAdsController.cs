namespace Fenholt.Services;

/// <summary>Shows videos that pay the player for watching.</summary>
public interface IRewardedAdsController
{
    /// <summary>Whether this version shows any adverts.</summary>
    bool IsOn => false;

    bool IsRewardedVideoAvaliable(bool forceCheck);

    /// <param name="onRewardCallback">Also called at once when adverts are off, unless the show is forced.</param>
    void ShowRewardedVideo(Action? onRewardCallback, Action? onCloseAdCallback, Action? onAdShowErrorCallback, bool forceShow);
}
