namespace Fenholt.UI;

/// <summary>
/// Asks after each change of the display whether the picture is visible, and reverts the change if not. If the game ends without an
/// answer, the next start uses the old values.
/// </summary>
public sealed class PictureTrial : Component
{
    public required FullscreenSetting fullscreen;
    public required ResolutionSetting resolution;

    /// <summary>Reverts the change after a countdown.</summary>
    public required SceneObject question;
    public required OptionsController options;
    public required Button keep;
    public required Button revert;

    Display _display = null!;
    (bool Fullscreen, int Percentage) _before;

    (bool Fullscreen, int Percentage) Now => (_display.Fullscreen, resolution.Applied);

    [Inject]
    void Construct(AppHost host) => _display = host.Display;

    protected override void OnFirstRun()
    {
        resolution._applyResolutionButton.onClick.AddListener(Ask);
        fullscreen._toggle.onValueChanged.AddListener(_ => Ask());
        keep.onClick.AddListener(Keep);
        revert.onClick.AddListener(Revert);
    }

    // The older menu changes the display as well. Its changes are not reverted.
    protected override void OnFrame()
    {
        if (!question.Active) _before = Now;
    }

    void Ask()
    {
        if (Now != _before) question.SetActive(true);
    }

    /// <summary>Selects the back button, so that another press of the same key does not change the display again.</summary>
    void Close()
    {
        question.SetActive(false);
        options.SelectBackButton();
    }

    void Keep()
    {
        Close();
        fullscreen.Keep();
        resolution.Keep();
    }

    void Revert()
    {
        Close();
        if (Now.Fullscreen != _before.Fullscreen) fullscreen.Change(_before.Fullscreen);
        if (Now.Percentage != _before.Percentage) resolution.Choose(_before.Percentage);
    }
}
