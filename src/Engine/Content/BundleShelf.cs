/*
 * Keeps the readers in step with the list of open bundles: Add passes a bundle to them, and Close
 * withdraws it.
 */
namespace Fenholt.Engine;

/// <summary>Opens bundles and gives their files to the readers.</summary>
public sealed class BundleShelf(params IReadOnlyList<ContentFiles> readers) : IDisposable
{
    readonly List<ContentBundle> _open = [];

    /// <inheritdoc cref="ContentBundle.Open"/>
    public ContentBundle? Open(string path)
    {
        if (ContentBundle.Open(path) is not { } bundle) return null;
        Add(bundle);
        return bundle;
    }

    public void Add(ContentBundle bundle)
    {
        _open.Add(bundle);
        foreach (var reader in readers) reader.Add(bundle);
    }

    public void Close(ContentBundle bundle)
    {
        // A second Close ends here, so the readers do not raise Changed again.
        if (!_open.Remove(bundle)) return;
        foreach (var reader in readers) reader.Remove(bundle);
    }

    public void Dispose()
    {
        // Close removes from _open, which would break a loop over the list itself.
        foreach (var bundle in _open.ToArray()) Close(bundle);
    }
}
