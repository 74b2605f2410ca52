namespace Fenholt.Services;

/// <summary>Shows a short break in place of an advert. The player gets his reward if he waits.</summary>
public sealed class AdvertPlayer : Component, IRewardedAdsController
{
    public float seconds = 5;

    /// <summary>Seconds before the break can be closed. Players often press the key that opened it twice.</summary>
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

    /// <param name="onEnd">Receives true if the player waited to the end.</param>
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

/// <summary>Binds the break on pages that open without the usual start-up.</summary>
public sealed class AdvertPlayerInstaller : Installer
{
    public required AdvertPlayer player;

    public override void InstallBindings() => Bindings.Bind<IRewardedAdsController>(player);
}
