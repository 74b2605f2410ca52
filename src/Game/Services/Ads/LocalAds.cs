namespace Fenholt.Services;

/// <summary>
/// Stands in for an advert platform. Each requested video counts as watched at once, so the player gets his reward. For
/// tests, a short break can take the place of the video.
/// </summary>
/// <param name="hasBreaks">Whether the player has to wait in a window.</param>
public sealed class LocalAds(bool hasBreaks) : IAdsPlatform
{
    int _shows;

    public event Action? InitializationCompleted;
    public event Action? InterstitialClosed;
    public event Action? BannerLoaded;
    public event Action<string>? BannerLoadFailed { add { } remove { } }
    public event Action<AdInfo?>? RewardedVideoRewarded;
    public event Action<AdInfo?>? RewardedVideoClosed;
    public event Action<string, AdInfo?>? RewardedVideoShowFailed;
    public event Action<AdInfo>? ImpressionReady;

    /// <summary>Shows the break and reports whether the player stayed to the end.</summary>
    public AdvertPlayer? Break { get; set; }

    public void SetMetaData(string key, string value) { }
    public void SetConsent(bool isGiven) { }
    public void SetAdapterDebugging(bool isOn) { }
    public void TrackNetworkState(bool isOn) { }
    public void ValidateIntegration() { }
    public void Initialize(string applicationKey, params ReadOnlySpan<AdUnit> units) => InitializationCompleted?.Invoke();

    public void Load(AdUnit unit)
    {
        if (unit == AdUnit.Banner) BannerLoaded?.Invoke();
    }

    public bool IsReady(AdUnit unit) => unit == AdUnit.RewardedVideo && Break is not { IsPlaying: true };

    public void Show(AdUnit unit)
    {
        if (unit == AdUnit.Interstitial) InterstitialClosed?.Invoke();
        if (unit != AdUnit.RewardedVideo) return;
        var show = new AdInfo($"local-{++_shows}", Revenue: 0);
        if (!hasBreaks || Break is null) End(show, isSeen: true);
        else if (Break.IsPlaying) RewardedVideoShowFailed?.Invoke("Another advert is still on", show);
        else Break.Play(isSeen => End(show, isSeen));
    }

    public void HideBanner() { }
    public void DestroyBanner() { }

    void End(AdInfo show, bool isSeen)
    {
        if (isSeen) RewardedVideoRewarded?.Invoke(show);
        RewardedVideoClosed?.Invoke(show);
        if (!isSeen) return;
        // A listener that throws must not cost the player his reward.
        try { ImpressionReady?.Invoke(show); }
        catch (InvalidOperationException error) { Log.Exception(error); }
    }
}
