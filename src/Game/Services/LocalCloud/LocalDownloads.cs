/*
 * Copies files from the cloud's folder to target paths on worker tasks, one small piece per
 * request, and keeps the list of tracked downloads in a JSON file. Creating a Download starts it
 * at once, whether it comes from Start or from the saved list, which is read when the tracked
 * downloads are first needed. Each piece goes into a partial file beside the target, which takes
 * the target's place only after the check has passed. Disposing a single download cancels it and
 * takes it off the list, while disposing the owner stops them all but keeps the list, so that they
 * continue at the next start.
 */
using System.Text.Json;

namespace Fenholt.Services;

/// <summary>
/// Downloads files from the cloud's folder in small pieces, so that other calls do not have to wait long. Unfinished
/// downloads are remembered on the device.
/// </summary>
/// <param name="list">The file that lists the unfinished downloads.</param>
/// <param name="isWhole">Checks a complete file. If the file is damaged, the download has failed.</param>
public sealed class LocalDownloads(string list, CloudConnection connection, Func<string, bool> isWhole) : IBackgroundDownloads, IDisposable
{
    const int PieceSize = 64 << 10;

    /// <summary>
    /// Each download links its own token to this one, so a single cancel here stops them all.
    /// </summary>
    readonly CancellationTokenSource _end = new();

    /// <summary>The last download to each target path. A cancelled one may still have the file open for a moment.</summary>
    readonly Dictionary<string, Task> _writers = [];
    /// <summary>
    /// Null until first needed. Filling it also starts the remembered downloads, because the
    /// constructor of Download starts the work.
    /// </summary>
    List<Download>? _downloads;

    public IReadOnlyList<IBackgroundDownload> Downloads => Tracked;

    /// <summary>Completes when all running downloads have ended.</summary>
    public Task End => Task.WhenAll(_writers.Values);

    CloudConnection Connection => connection;

    bool IsWhole(string path) => isWhole(path);

    List<Download> Tracked => _downloads ??= [.. Remembered().Select(entry => new Download(this, entry.Address, entry.Target))];

    public IBackgroundDownload Start(string address, string target)
    {
        var download = new Download(this, address, target);
        Tracked.Add(download);
        // Saved at once, so that the download is still known if the game ends before it completes.
        Remember();
        return download;
    }

    /// <summary>Waits until no file is written any more.</summary>
    public void Dispose()
    {
        // Cancel comes first, since otherwise the wait would last until whole files have arrived.
        // The wait is limited by the connection's patience.
        _end.Cancel();
        End.Wait(connection.Patience);
    }

    void Release(Download download)
    {
        // Once the owner is shutting down, the saved list must stay as it is, or disposing the
        // downloads would erase what the next start is to continue. A second release of the same
        // download finds nothing to remove and writes nothing.
        if (_end.IsCancellationRequested || !Tracked.Remove(download)) return;
        Remember();
    }

    void Remember()
    {
        try
        {
            // An empty list is stored as no file at all, which Remembered reads back as no
            // downloads.
            if (Tracked.Count == 0) File.Delete(list);
            else SafeFile.Write(list, JsonSerializer.SerializeToUtf8Bytes(Tracked.Select(static download => new Entry(download.Address, download.Target))));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Warning($"Downloads are not remembered: {error.Message}"); }
    }

    IEnumerable<Entry> Remembered()
    {
        // A file that holds JSON null also counts as an empty list.
        try { return File.Exists(list) ? JsonSerializer.Deserialize<Entry[]>(File.ReadAllBytes(list)) ?? [] : []; }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Warning($"Earlier downloads are forgotten: {error.Message}");
            return [];
        }
    }

    sealed record Entry(string Address, string Target);

    sealed class Download : IBackgroundDownload
    {
        readonly LocalDownloads _owner;
        readonly CancellationTokenSource _release;
        long _size;
        volatile DownloadStatus _status;

        public Download(LocalDownloads owner, string address, string target)
        {
            (_owner, Address, Target) = (owner, address, target);
            _release = CancellationTokenSource.CreateLinkedTokenSource(owner._end.Token);
            // Takes the previous task for this target before putting its own in that place.
            // Downloads to one target thus form a chain, and two of them never write there at the
            // same time.
            var before = owner._writers.GetValueOrDefault(target, Task.CompletedTask);
            End = owner._writers[target] = Task.Run(() => Run(before));
        }

        public string Address { get; }
        public string Target { get; }
        public Task End { get; }
        public long Received { get; private set; }
        /// <summary>
        /// Done is tested first, so an empty file also ends at 1. A size of 0 otherwise gives 0 and
        /// avoids a division by zero. With 65536 of 262144 bytes received the result is 0.25.
        /// </summary>
        public float Progress => _status == DownloadStatus.Done ? 1 : _size == 0 ? 0 : (float)Received / _size;
        public DownloadStatus Status => _status;
        public string Error { get; private set; } = "";

        public void Dispose()
        {
            // The partial file stays on disk, so a later download of the same unchanged source can
            // continue it.
            _release.Cancel();
            _owner.Release(this);
        }

        async Task Run(Task before)
        {
            // Waits outside the try block for the earlier writer of this target, which may still
            // hold the partial file open. Cancellation and the failures listed below are caught in
            // that task, so they do not reach this one.
            await before;
            try
            {
                // Success and failure both leave the download in the list. Only its Dispose
                // removes it.
                await Fetch(new Uri(Address).LocalPath);
                _status = DownloadStatus.Done;
            }
            catch (OperationCanceledException) { }
            catch (Exception error) when (error is CloudException or IOException or UnauthorizedAccessException or UriFormatException)
            {
                (Error, _status) = (error.Message, DownloadStatus.Failed);
            }
        }

        async Task Fetch(string source)
        {
            // The pattern always matches and serves to name the FileInfo. Reading the length of a
            // missing file throws an IOException, which ends the download as failed.
            var (size, stamp) = await Ask(() => new FileInfo(source) is var file ? (file.Length, file.LastWriteTimeUtc.Ticks) : default);
            _size = size;
            Directory.CreateDirectory(Path.GetDirectoryName(Target)!);
            // The name contains the source's size and date, so a partial file is continued only if the source has not changed.
            var part = $"{Target}.{size:x}-{stamp:x}.part";
            // Writing resumes at the end of what an earlier run left. A source of 150000 bytes
            // arrives in pieces of 65536, 65536 and 18928. The block must close the file before
            // the check and the move below, because it is opened without sharing.
            using (var file = new FileStream(part, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None))
                for (file.Position = Math.Min(file.Length, size); file.Position < size; Received = file.Position)
                {
                    var from = file.Position;
                    file.Write(await Ask(() => ReadPiece(source, from)));
                }
            if (!_owner.IsWhole(part))
            {
                // Without this, the next attempt would find a partial file of full length, fetch
                // nothing and fail the same check again.
                File.Delete(part);
                throw new IOException($"{source} has arrived damaged.");
            }
            // Moving comes last, so the target path only ever receives a file that has passed the
            // check.
            File.Move(part, Target, overwrite: true);
        }

        Task<T> Ask<T>(Func<T> work)
        {
            // Stops before another request is queued. WaitAsync below ends only the waiting, so a
            // piece that is already being read may still be finished and is then dropped.
            _release.Token.ThrowIfCancellationRequested();
            return _owner.Connection.AskAside(CloudCalls.Storage, work).WaitAsync(_release.Token);
        }

        static byte[] ReadPiece(string source, long from)
        {
            // Opened anew for each piece, so the source is not held between requests. The sharing
            // flags let others replace or delete it meanwhile.
            using var file = new FileStream(source, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete, bufferSize: 0);
            // An empty piece would not move the writer's position, and the loop in Fetch would
            // never end.
            if (file.Length <= from) throw new IOException($"{source} has become shorter.");
            file.Position = from;
            var piece = new byte[Math.Min(PieceSize, file.Length - from)];
            file.ReadExactly(piece);
            return piece;
        }
    }
}
