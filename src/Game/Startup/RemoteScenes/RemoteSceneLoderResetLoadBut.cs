namespace Fenholt.Startup;

/// <summary>Shows a button that restarts a download once it has made no progress for a while.</summary>
public sealed class RemoteSceneLoderResetLoadBut : Component
{
    /// <summary>Seconds without progress until the button appears.</summary>
    public float timeToAppear = 5;
    public required Button but;
    public required RemoteSceneLoader remSceneLoader;

    /// <summary>The time of the first report without progress.</summary>
    double? downloadingStuckTimer;
    float prevPercent;

    protected override void OnFirstRun()
    {
        but.onClick.Add(Reset);
        remSceneLoader.onProgressChanged += Watch;
    }

    /// <summary>The end of a download is not reported, so it has to be checked.</summary>
    protected override void OnFrame()
    {
        if (!remSceneLoader.IsLoading) Show(false);
    }

    protected override void OnDisabled() => remSceneLoader.onProgressChanged -= Watch;

    void Watch(InitProgress progress)
    {
        if (progress.percent != prevPercent)
        {
            downloadingStuckTimer = null;
            Show(false);
        }
        else
        {
            downloadingStuckTimer ??= World.Time.Real;
            if (World.Time.Real - downloadingStuckTimer > timeToAppear) Show(true);
        }
        prevPercent = progress.percent;
    }

    void Reset()
    {
        downloadingStuckTimer = null;
        Show(false);
        remSceneLoader.ResetLoading();
    }

    void Show(bool isShown)
    {
        if (but.Object.Active != isShown) but.Object.Active = isShown;
    }
}
