/*
 * Toggles the rewards window on two triggers, the registered open/close button and the manager's
 * PreRewardOpen event. The manager's CanClaimedReward event carries a flag that goes straight to
 * the button's light, mark and shaking. Both subscriptions last from creation to destruction.
 */
namespace Fenholt.Meta;

/// <summary>Opens and closes the window of the daily rewards, and highlights its button while one is waiting.</summary>
public sealed class RewardsWindowOpener : Component
{
    public required ScrollModal _scrollModal;
    public required OpenCloseContainer _openClose;
    public required DailyRewardsManager _rewardsManager;

    protected override void OnCreated()
    {
        _rewardsManager.CanClaimedReward += UpdateMark;
        _rewardsManager.PreRewardOpen += OpenCloseWindow;
    }

    protected override void OnFirstRun() => _openClose.RegisterOpenCloseButton(OpenCloseWindow);
    protected override void OnDestroyed()
    {
        _rewardsManager.CanClaimedReward -= UpdateMark;
        _rewardsManager.PreRewardOpen -= OpenCloseWindow;
    }

    public void OpenCloseWindow()
    {
        var window = _scrollModal.Object;
        if (window.Active)
        {
            // The window object has to survive closing, because the next call activates the same
            // object again.
            _scrollModal.CloseScroll(destroy: false);
            return;
        }
        window.SetActive(true);
        // Items are set up on each opening, once the window is active.
        _rewardsManager.InitRewardItems();
    }

    void UpdateMark(bool state)
    {
        _openClose.HideActiveLight(state);
        _openClose.HideActiveMark(state);
        _openClose.PlayStopShakeAnim(state);
    }
}
