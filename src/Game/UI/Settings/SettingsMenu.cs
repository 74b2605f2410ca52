namespace Fenholt.UI;

/// <summary>A panel that closes together with the menu.</summary>
public sealed class SettingsMenu : Component
{
    protected override void OnEnabled() => InputEvents.OnMenuClose += Close;
    protected override void OnDisabled() => InputEvents.OnMenuClose -= Close;

    void Close()
    {
        if (Object.ActiveInHierarchy) Object.SetActive(false);
    }
}
