namespace Fenholt.Services;

public enum AdUnit { Interstitial, Banner, RewardedVideo }

/// <param name="AuctionId">The same for all events of one advert.</param>
/// <param name="Revenue">The income from this advert.</param>
public sealed record AdInfo(string AuctionId, double Revenue);

/// <summary>The service that delivers the adverts.</summary>
public interface IAdsPlatform
{
    event Action? InitializationCompleted;
    event Action? InterstitialClosed;
    event Action? BannerLoaded;
    event Action<string>? BannerLoadFailed;
    event Action<AdInfo?>? RewardedVideoRewarded;
    event Action<AdInfo?>? RewardedVideoClosed;
    event Action<string, AdInfo?>? RewardedVideoShowFailed;
    event Action<AdInfo>? ImpressionReady;

    void SetMetaData(string key, string value);
    void SetConsent(bool isGiven);
    void SetAdapterDebugging(bool isOn);
    void TrackNetworkState(bool isOn);
    void ValidateIntegration();
    void Initialize(string applicationKey, params ReadOnlySpan<AdUnit> units);

    void Load(AdUnit unit);
    bool IsReady(AdUnit unit);
    void Show(AdUnit unit);
    void HideBanner();
    void DestroyBanner();
}
