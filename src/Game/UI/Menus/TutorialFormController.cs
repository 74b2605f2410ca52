/*
 * Both ways of closing end in GoBack, which swaps the tutorial page for the buttons; a drag is
 * judged where it begins but acts when it ends.
 */
namespace Fenholt.UI;

/// <summary>Escape or a drag from the left edge of the screen closes the tutorial page.</summary>
public sealed class TutorialFormController : Component, IPointerDrag
{
    const float EdgeWidth = 10; // pixels

    public required SceneObject _tutorialForm;
    public required SceneObject _allButtonsForm;

    bool _escapeBeginDrag;

    protected override void OnFrame()
    {
        if (World.Input.IsPressed(Key.Escape)) GoBack();
    }

    void IPointerDrag.OnDragBegin(PointerEvent pointer)
    {
        Log.Info("Start drag");
        var screen = World.Interface.Size;
        // Point minus Move is where the drag started, measured from the centre. With 800 units
        // across 1600 pixels, a start at -398 is 2 units from the edge, or 4 pixels.
        var fromEdge = (pointer.Point.X - pointer.Move.X + screen.X / 2) * World.Drawing.ScreenSize.X / screen.X;
        if (fromEdge is < 0 or > EdgeWidth) return;
        Log.Info("escapeBeginDrag = true");
        _escapeBeginDrag = true;
    }

    public void OnDrag(PointerEvent pointer) { }

    void IPointerDrag.OnDragEnd(PointerEvent pointer)
    {
        if (!_escapeBeginDrag) return;
        Log.Info("OnEndDrag");
        Log.Info("Back");
        // Cleared so that a later drag from elsewhere does not close the page.
        _escapeBeginDrag = false;
        GoBack();
    }

    void GoBack()
    {
        _tutorialForm.SetActive(false);
        _allButtonsForm.SetActive(true);
    }
}
