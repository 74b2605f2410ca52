namespace Fenholt.Desktop;

/// <summary>Lets only one game use the saves. Otherwise the last one to close would overwrite the progress of the other.</summary>
sealed class SaveGuard : IDisposable
{
    /// <summary>The error codes of Linux, macOS and Windows for a file that another program has locked.</summary>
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
            // If nothing can be written, two games cannot overwrite each other's saves.
            Console.Error.WriteLine($"Cannot check whether another game is running: {error.Message}");
        }
    }

    public void Dispose() => _file?.Dispose();
}
