/*
 * Holds the outcome of one request, which a provider sets through Complete or Fail while callers
 * await End. The first outcome stays, and later ones are ignored. End completes normally even
 * after Fail, so callers must check Result or Error.
 */
namespace Fenholt.Engine;

/// <summary>A request for a piece of content.</summary>
public sealed class ContentOperation(ContentLocation location)
{
    readonly TaskCompletionSource _end = new();
    Func<long> _downloaded = static () => 0;

    public ContentLocation Location => location;

    /// <summary>False once it was released.</summary>
    public bool IsValid { get; private set; } = true;
    public bool IsDone => _end.Task.IsCompleted;
    public Task End => _end.Task;

    /// <summary>In bytes.</summary>
    public long Downloaded => _downloaded();
    public object? Result { get; private set; }
    public Exception? Error { get; private set; }

    internal IBackgroundDownload? Download { get; private set; }

    public void Complete(object result)
    {
        if (IsDone) return;
        // Set before End completes, because waiting code may run inside SetResult and read it at
        // once.
        Result = result;
        _end.SetResult();
    }

    public void Fail(Exception error)
    {
        if (IsDone) return;
        Error = error;
        _end.SetResult();
    }

    /// <summary>Ends with the result of another operation.</summary>
    public async Task Follow(ContentOperation other)
    {
        _downloaded = () => other.Downloaded;
        await other.End;
        if (other.Result is { } result) Complete(result);
        else Fail(other.Error!);
    }

    /// <returns>Whether the download succeeded.</returns>
    internal async Task<bool> Await(IBackgroundDownload download)
    {
        Download = download;
        _downloaded = () => download.Received;
        await download.End;
        download.Dispose();
        return download.Status == DownloadStatus.Done;
    }

    internal void Release()
    {
        IsValid = false;
        // Await may have disposed it already, so Dispose must tolerate a second call.
        Download?.Dispose();
        // Wakes callers that still wait on End. A finished operation keeps its outcome, so its
        // Result can still be read.
        Fail(new OperationCanceledException("It was released."));
    }
}
