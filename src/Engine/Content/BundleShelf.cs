namespace Fenholt.Engine;

/// <summary>Opens bundles for whoever reads files of the content.</summary>
public sealed class BundleShelf(params IReadOnlyList<ContentFiles> readers) : IDisposable
{
    readonly List<ContentBundle> _open = [];

    /// <returns>None for a file that is missing, damaged or no bundle.</returns>
    public ContentBundle? Open(string path)
    {
        try
        {
            var bundle = ContentBundle.Open(path);
            _open.Add(bundle);
            foreach (var reader in readers) reader.Add(bundle);
            return bundle;
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Warning($"The bundle {path} cannot be opened: {error.Message}");
            return null;
        }
    }

    public void Close(ContentBundle bundle)
    {
        if (!_open.Remove(bundle)) return;
        foreach (var reader in readers) reader.Remove(bundle);
    }

    public void Dispose()
    {
        foreach (var bundle in _open.ToArray()) Close(bundle);
    }
}
