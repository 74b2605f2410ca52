namespace Fenholt.Desktop;

/// <summary>Held by the one game that may use the saves: of two, the last to close would undo what the other has earned.</summary>
sealed class SaveGuard : IDisposable
{
    /// <summary>How Linux, macOS and Windows say that somebody else holds a file.</summary>
    static readonly int[] s_heldByOther = [11, 35, 32];

    readonly FileStream? _file;

    public SaveGuard(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            _file = new FileStream(Path.Combine(folder, "running"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException error) when (s_heldByOther.Contains(error.HResult & 0xFFFF)) { throw new StartFailure("Fenholt is already running."); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Where nothing can be written, two games cannot harm each other.
            Console.Error.WriteLine($"No other game will be noticed: {error.Message}");
        }
    }

    public void Dispose() => _file?.Dispose();
}
