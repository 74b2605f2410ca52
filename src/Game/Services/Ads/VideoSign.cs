namespace Fenholt.Services;

/// <summary>Marks a price that is paid by watching a video. If there are no videos, the mark disappears and the text moves.</summary>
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
