namespace Fenholt.UI;

/// <summary>Escape leads from the exit panel back to the buttons.</summary>
public sealed class ExitPanelController : Component
{
    public required SceneObject _allButtonsForm;

    protected override void OnFrame()
    {
        if (!World.Input.IsPressed(Key.Escape)) return;
        _allButtonsForm.SetActive(true);
        Object.SetActive(false);
    }
}
