namespace Fenholt.Startup;

/// <summary>A button that starts a download anew, for whoever has watched it stand still.</summary>
public sealed class RemoteSceneLoderResetLoadBut : Component
{
    /// <summary>Seconds without progress.</summary>
    public float timeToAppear = 5;
    public required Button but;
    public required RemoteSceneLoader remSceneLoader;

    /// <summary>Since when nothing has moved.</summary>
    double? downloadingStuckTimer;
    float prevPercent;

    protected override void OnFirstRun()
    {
        but.onClick.Add(Reset);
        remSceneLoader.onProgressChanged += Watch;
    }

    /// <summary>Nobody reports any more what has ended.</summary>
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
