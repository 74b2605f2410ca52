namespace Fenholt.Startup;

/// <summary>How far a loading screen has come, as a bar and perhaps in words.</summary>
public sealed class LoadProgressBar
{
    public Label? progressText;
    public required Image progressBar;

    /// <summary>The bar never shows less.</summary>
    public float minValue = 0.03f;

    public void SetProgress(float progress) => progressBar.FillAmount = MathF.Max(progress, minValue);

    public void setLoadingText(Phrase loadingService)
    {
        if (progressText is not null) progressText.Phrase = Phrase.Of("loading.now", ("service", loadingService));
    }
}
