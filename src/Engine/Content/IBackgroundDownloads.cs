namespace Fenholt.Engine;

public enum DownloadStatus { Downloading, Done, Failed }

/// <summary>Downloads that need nobody to wait for them. One that the end of the program breaks off goes on with the next start.</summary>
public interface IBackgroundDownloads
{
    /// <summary>All that nobody has released yet.</summary>
    IReadOnlyList<IBackgroundDownload> Downloads { get; }

    /// <param name="target">The file stands there once it is complete and whole.</param>
    IBackgroundDownload Start(string address, string target);
}

/// <summary>Disposing of it releases it; what has come by then is kept for another try.</summary>
public interface IBackgroundDownload : IDisposable
{
    /// <summary>From 0 to 1.</summary>
    float Progress { get; }
    long Received { get; }
    DownloadStatus Status { get; }

    /// <summary>However it ends.</summary>
    Task End { get; }
    string Error { get; }
}
