namespace Fenholt.Services;

/// <summary>Stands in for adverts, which this version does not have: the player waits a moment for his reward.</summary>
public sealed class AdvertPlayer : Component, IRewardedAdsController
{
    public float seconds = 5;

    /// <summary>Nobody may refuse yet: the key that asked for the reward is often pressed twice.</summary>
    public float secondsToSettle = 2;

    public SceneObject window = null!;
    public Label text = null!;
    public Button close = null!;

    Action? _onReward, _onClose;
    double _endsAt;
    int _shownSeconds;

    public bool IsRewardedVideoAvaliable(bool forceCheck) => !window.Active;

    public void ShowRewardedVideo(Action? onRewardCallback, Action? onCloseAdCallback, Action? onAdShowErrorCallback, bool forceShow)
    {
        if (window.Active)
        {
            onAdShowErrorCallback?.Invoke();
            return;
        }
        (_onReward, _onClose, _endsAt, _shownSeconds) = (onRewardCallback, onCloseAdCallback, World.Time.Real + seconds, 0);
        close.Interactable = false;
        window.SetActive(true);
    }

    protected override void OnCreated() => close.onClick.AddListener(() => End(isRewarded: false));

    protected override void OnFrame()
    {
        if (!window.Active) return;
        close.Interactable = _endsAt - World.Time.Real <= seconds - secondsToSettle;
        var left = (int)Math.Ceiling(_endsAt - World.Time.Real);
        if (left <= 0)
        {
            End(isRewarded: true);
            return;
        }
        if (left == _shownSeconds) return;
        _shownSeconds = left;
        text.Phrase = Phrase.Of("advert.wait", ("seconds", left));
    }

    void End(bool isRewarded)
    {
        var (reward, closed) = (_onReward, _onClose);
        _onReward = _onClose = null;
        window.SetActive(false);
        if (isRewarded) reward?.Invoke();
        closed?.Invoke();
    }
}

public sealed class AdvertPlayerInstaller : Installer
{
    public required AdvertPlayer player;

    public override void InstallBindings() => Bindings.Bind(player).As<IRewardedAdsController>();
}
