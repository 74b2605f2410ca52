namespace Fenholt.Startup;

/// <summary>Shows the progress of a loading screen as a bar, and as text if there is a label.</summary>
public sealed class LoadProgressBar
{
    public Label? progressText;
    public required Image progressBar;

    /// <summary>The least progress that the bar shows.</summary>
    public float minValue = 0.03f;

    public void SetProgress(float progress) => progressBar.FillAmount = MathF.Max(progress, minValue);

    public void setLoadingText(Phrase loadingService)
    {
        if (progressText is not null) progressText.Phrase = Phrase.Of("loading.now", ("service", loadingService));
    }
}
