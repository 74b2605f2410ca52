/*
 * Decides when the bottom panel should show the tools of a workplace. The hero's coming and going
 * and each state change lead to UpdatePanel, which works out the answer anew and reports it to the
 * panel. While shown, every frame hands the progress to the subclass for drawing.
 */
namespace Fenholt.Buildings;

/// <summary>Shows the tools of a workplace at the lower edge of the screen while the hero is near.</summary>
public abstract class ToolCounter : Component
{
    public required ProductionBase workplace;
    public required ActivateUponGetCloseModule near;
    public required BottomPanelController botPanelController;

    protected bool IsShown { get; private set; }

    protected override void OnEnabled()
    {
        near.onActivate.AddListener(UpdatePanel);
        near.onDeactivate.AddListener(UpdatePanel);
        workplace.onStateChanged.AddListener(StateChanged);
        // The hero may already be near, and then no event would come.
        UpdatePanel();
    }

    protected override void OnDisabled()
    {
        near.onActivate.RemoveListener(UpdatePanel);
        near.onDeactivate.RemoveListener(UpdatePanel);
        workplace.onStateChanged.RemoveListener(StateChanged);
    }

    protected override void OnFrame()
    {
        // An inactive workplace shows an empty bar, whatever its progress holds.
        if (IsShown) ShowProgress(workplace.IsActive ? workplace.Progress.Progress : 0);
    }

    public abstract void SetVariantToolCount(InstrumentForUnit type, int count, bool isMax);
    protected abstract void ShowProgress(float progress);

    void StateChanged(Building.State state) => UpdatePanel();

    void UpdatePanel()
    {
        var isNeeded = near.activated && workplace.level > 0 && workplace.state != Building.State.Destroyed;
        if (isNeeded == IsShown) return;
        IsShown = isNeeded;
        botPanelController.Want(this, isNeeded);
    }
}
