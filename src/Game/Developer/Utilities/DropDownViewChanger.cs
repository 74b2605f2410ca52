/*
 * Turns the drop-down's choice into one of two events, and shows the canvas above the log console
 * only in the developers' view. The first run applies the players' view, whatever the drop-down
 * shows.
 */
namespace Fenholt.Developer;

/// <summary>Switches between the view of players and that of developers.</summary>
public sealed class DropDownViewChanger : Component
{
    const int Preview = 0, Developer = 1;

    public readonly SceneEvent onDevView = [], onPreviewView = [];

    DropDown dropDown = null!;
    Canvas? _loggerCanvas;

    protected override void OnCreated()
    {
        dropDown = Require<DropDown>();
        _loggerCanvas = Object.Scene!.Find<LogConsole>()?.Object.GetAbove<Canvas>();
        dropDown.onValueChanged.AddListener(Show);
    }

    protected override void OnFirstRun() => Show(Preview);

    void Show(int view)
    {
        // An index other than 0 or 1 leaves the current view in place.
        if (view is not (Preview or Developer)) return;
        (view == Developer ? onDevView : onPreviewView).Invoke();
        _loggerCanvas?.Enabled = view == Developer;
    }
}
