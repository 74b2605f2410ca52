/*
 * Keeps two sets of hint copies and shows the one that secondaryPanelActive selects while the hero
 * is at the object. Switching or enabling changes a flag first and then runs PlayerEnterTrigger
 * again if he is there; otherwise the flag takes effect when he next enters.
 */
namespace Fenholt.UI;

/// <summary>A hint bar with a second set of hints for another state of its object.</summary>
public sealed class SwitchableHintBar : HintBar
{
    public Template?[] secondaryPanel = [];
    public bool secondaryPanelActive;

    BaseHint?[] _secondaryPanels = [];
    bool _hintEnabled = true;

    protected override void OnCreated()
    {
        _secondaryPanels = CopiesOf(secondaryPanel);
        base.OnCreated();
    }

    protected override void OnFirstRun()
    {
        foreach (var hint in _secondaryPanels) HidePanel(hint);
        base.OnFirstRun();
    }

    public override void PlayerEnterTrigger()
    {
        // Set even while hints are disabled, so that EnableHints can show them to a hero who
        // arrived in the meantime.
        isTriggered = true;
        if (!_hintEnabled) return;
        var (shown, hidden) = secondaryPanelActive ? (_secondaryPanels, _panels) : (_panels, _secondaryPanels);
        foreach (var hint in hidden) HidePanel(hint);
        foreach (var hint in shown) ShowPanel(hint);
    }

    public override void PlayerExitTrigger()
    {
        // Hides both sets, whichever is active; the base method hides the first and clears
        // isTriggered.
        foreach (var hint in _secondaryPanels) HidePanel(hint);
        base.PlayerExitTrigger();
    }

    public void SwitchPanel() => Switch(!secondaryPanelActive);
    public void SwitchToInitial() => Switch(false);
    public void SwitchToSecond() => Switch(true);

    public void EnableHints()
    {
        _hintEnabled = true;
        ShowAgain();
    }

    public void DisableHints()
    {
        _hintEnabled = false;
        PlayerExitTrigger();
    }

    protected override void OnDestroyed()
    {
        // The base class destroys only the first set of copies.
        base.OnDestroyed();
        foreach (var hint in _secondaryPanels)
            if (hint.Alive())
                hint.Object.Destroy();
    }

    void Switch(bool toSecond)
    {
        secondaryPanelActive = toSecond;
        ShowAgain();
    }

    void ShowAgain()
    {
        if (isTriggered) PlayerEnterTrigger();
    }
}
