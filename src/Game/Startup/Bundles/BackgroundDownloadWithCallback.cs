/*
 * Wraps a download and passes on its state. Nothing here watches for the end, so the code that
 * polls the status must call InvokeLoadFinish once when the download is over, and Dispose after
 * that.
 */
namespace Fenholt.Startup;

/// <summary>A download that calls back once, when its end is noticed.</summary>
public sealed class BackgroundDownloadWithCallback(IBackgroundDownload backgroundDownload) : IDisposable
{
    public IBackgroundDownload backgroundDownload { get; } = backgroundDownload
        ?? throw new ArgumentNullException(nameof(backgroundDownload), "backgroundDownload in constructor of BackgroundDownloadWithCallback can't be null");

    public Action? onLoadFinish { get; set; }

    public float progress => backgroundDownload.Progress;
    public DownloadStatus status => backgroundDownload.Status;
    public string error => backgroundDownload.Error;

    public void InvokeLoadFinish() => onLoadFinish?.Invoke();
    public void Dispose() => backgroundDownload.Dispose();
}
