namespace Fenholt.Services;

/// <summary>A button that shows a video and then gives the player a reward.</summary>
public sealed class OnClickShowAd : UserButton
{
    public readonly SceneEvent OnRewardComplete = [];

    public bool _showAd = true;

    IRewardedAdsController? _rewardedAdsController;

    [Inject(Optional = true)]
    public void Construct(IRewardedAdsController? rewardedAdsController) => _rewardedAdsController = rewardedAdsController;

    protected override void OnButtonClick()
    {
        if (_showAd) _rewardedAdsController?.ShowRewardedVideo(OnRewardComplete.Invoke, null, null, forceShow: true);
        else OnRewardComplete.Invoke();
    }
}
