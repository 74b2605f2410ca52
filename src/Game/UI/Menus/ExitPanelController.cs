namespace Fenholt.UI;

/// <summary>Escape closes the exit panel and shows the buttons again.</summary>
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
