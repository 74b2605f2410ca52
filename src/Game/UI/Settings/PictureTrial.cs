namespace Fenholt.UI;

/// <summary>
/// Asks after each change of the picture whether it can be seen, and goes back to the one before when it cannot. So does the next
/// start of a game that ends without an answer.
/// </summary>
public sealed class PictureTrial : Component
{
    public required FullscreenSetting fullscreen;
    public required ResolutionSetting resolution;

    /// <summary>Counts down and then takes the change back itself.</summary>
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

    // The older menu changes the picture, too, and what it chose is not taken back.
    protected override void OnFrame()
    {
        if (!question.Active) _before = Now;
    }

    void Ask()
    {
        if (Now != _before) question.SetActive(true);
    }

    /// <summary>Another press of the key that has answered must not change the picture again.</summary>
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
