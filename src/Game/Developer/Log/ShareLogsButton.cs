namespace Fenholt.Developer;

/// <summary>Copies the path of the log file, which players can send to the developers, and confirms it.</summary>
public sealed class ShareLogsButton : Component
{
    /// <summary>Another button, which moves to the middle if there is no log to share.</summary>
    public UIRect? neighbour;

    Button button = null!;
    DebugLogger? logger;

    [Inject(Optional = true)]
    void Construct(DebugLogger? logger) => this.logger = logger;

    protected override void OnFirstRun()
    {
        button = Require<Button>();
        if (logger is not { active: true })
        {
            Object.SetActive(false);
            neighbour?.AnchoredPosition = neighbour.AnchoredPosition with { X = 0 };
            return;
        }
        button.onClick.AddListener(logger.ShareLogFile);
        button.onClick.AddListener(() => Say(Phrase.Of("log.copied")));
    }

    protected override void OnEnabled() => Say(Phrase.Of("log.share"));

    void Say(Phrase words) => Object.GetBelow<Label>()?.Phrase = words;
}
