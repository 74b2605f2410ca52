namespace Fenholt.Engine;

public enum DownloadStatus { Downloading, Done, Failed }

/// <summary>Downloads in the background. If the program ends during a download, the next start continues it.</summary>
public interface IBackgroundDownloads
{
    /// <summary>All downloads that were not released yet.</summary>
    IReadOnlyList<IBackgroundDownload> Downloads { get; }

    /// <param name="target">The file appears here when it is complete and checked.</param>
    IBackgroundDownload Start(string address, string target);
}

/// <summary>Disposing releases the download. What was received so far is kept for another attempt.</summary>
public interface IBackgroundDownload : IDisposable
{
    /// <summary>From 0 to 1.</summary>
    float Progress { get; }
    long Received { get; }
    DownloadStatus Status { get; }

    /// <summary>Completes when the download ends, successfully or not.</summary>
    Task End { get; }
    string Error { get; }
}
