namespace Fenholt.Services;

/// <summary>Shows videos that pay the player for watching.</summary>
public interface IRewardedAdsController
{
    bool IsRewardedVideoAvaliable(bool forceCheck);

    /// <param name="onRewardCallback">Also called at once when adverts are off, unless the show is forced.</param>
    void ShowRewardedVideo(Action? onRewardCallback, Action? onCloseAdCallback, Action? onAdShowErrorCallback, bool forceShow);
}
