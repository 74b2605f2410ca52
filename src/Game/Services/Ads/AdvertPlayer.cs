namespace Fenholt.Services;

/// <summary>The break that stands in for an advert: the player waits a moment for his reward.</summary>
public sealed class AdvertPlayer : Component, IRewardedAdsController
{
    public float seconds = 5;

    /// <summary>Nobody may refuse yet: the key that asked for the reward is often pressed twice.</summary>
    public float secondsToSettle = 2;

    public required SceneObject window;
    public required Label text;
    public required Button close;

    Action<bool>? _onEnd;
    double _endsAt;
    int _shownSeconds;

    public bool IsPlaying => window.Active;
    public bool IsOn => true;

    [Inject(Optional = true)]
    public void Construct(LocalAds? ads) => ads?.Break = this;

    public bool IsRewardedVideoAvaliable(bool forceCheck) => !IsPlaying;

    public void ShowRewardedVideo(Action? onRewardCallback, Action? onCloseAdCallback, Action? onAdShowErrorCallback, bool forceShow)
    {
        if (IsPlaying)
        {
            onAdShowErrorCallback?.Invoke();
            return;
        }
        Play(isSeen =>
        {
            if (isSeen) onRewardCallback?.Invoke();
            onCloseAdCallback?.Invoke();
        });
    }

    /// <param name="onEnd">True if the player has stayed to the end.</param>
    public void Play(Action<bool> onEnd)
    {
        (_onEnd, _endsAt, _shownSeconds) = (onEnd, World.Time.Real + seconds, 0);
        close.Interactable = false;
        window.SetActive(true);
    }

    protected override void OnCreated() => close.onClick.AddListener(() => End(isSeen: false));

    protected override void OnFrame()
    {
        if (!IsPlaying) return;
        close.Interactable = _endsAt - World.Time.Real <= seconds - secondsToSettle;
        var left = (int)Math.Ceiling(_endsAt - World.Time.Real);
        if (left <= 0)
        {
            End(isSeen: true);
            return;
        }
        if (left == _shownSeconds) return;
        _shownSeconds = left;
        text.Phrase = Phrase.Of("advert.wait", ("seconds", left));
    }

    void End(bool isSeen)
    {
        var told = _onEnd;
        _onEnd = null;
        window.SetActive(false);
        told?.Invoke(isSeen);
    }
}

/// <summary>Lets the break alone serve a page that was opened without a start.</summary>
public sealed class AdvertPlayerInstaller : Installer
{
    public required AdvertPlayer player;

    public override void InstallBindings() => Bindings.Bind<IRewardedAdsController>(player);
}
