namespace Fenholt.Services;

/// <summary>Tells that a price is a video. Where none would play it makes room for the text beside it.</summary>
public sealed class VideoSign : Component
{
    public required UIRect caption;
    public float room;

    IRewardedAdsController? _rewardedAdsController;

    [Inject(Optional = true)]
    void Construct(IRewardedAdsController? rewardedAdsController) => _rewardedAdsController = rewardedAdsController;

    protected override void OnCreated()
    {
        if (_rewardedAdsController is { IsOn: true }) return;
        Object.SetActive(false);
        caption.AnchoredPosition += new Vector2(room / 2, 0);
    }
}
