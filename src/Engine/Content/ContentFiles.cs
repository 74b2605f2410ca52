namespace Fenholt.Engine;

/// <summary>The files of one content folder by name. Open bundles add files or replace them.</summary>
public sealed class ContentFiles(string folder)
{
    readonly string _kind = Path.GetFileName(folder) + "/";
    volatile ContentBundle[] _bundles = [];

    /// <summary>Raised when a bundle was added or removed, so that its names may refer to other files.</summary>
    public event Action<ContentBundle>? Changed;

    public void Add(ContentBundle bundle)
    {
        _bundles = [bundle, .. _bundles];
        Changed?.Invoke(bundle);
    }

    public void Remove(ContentBundle bundle)
    {
        _bundles = [.. _bundles.Where(open => open != bundle)];
        Changed?.Invoke(bundle);
    }

    public bool Has(string name) => Array.Exists(_bundles, bundle => bundle.Has(_kind + name)) || File.Exists(Path.Combine(folder, name));

    public bool IsIn(ContentBundle bundle, string name) => bundle.Has(_kind + name);

    public byte[]? Read(string name)
    {
        foreach (var bundle in _bundles)
            if (bundle.Find(_kind + name) is { } content)
                return content;
        var path = Path.Combine(folder, name);
        return File.Exists(path) ? File.ReadAllBytes(path) : null;
    }

    /// <param name="within">A subfolder, or an empty text for the whole folder.</param>
    /// <param name="ending">Such as ".svg". The returned names do not contain it.</param>
    public IEnumerable<string> Names(string within, string ending)
    {
        var place = Path.Combine(folder, within);
        var own = Directory.Exists(place) ? Directory.EnumerateFiles(place, "*", SearchOption.AllDirectories) : [];
        var start = within.Length == 0 ? _kind : $"{_kind}{within}/";
        var packed = _bundles.SelectMany(static bundle => bundle.Names).Where(name => name.StartsWith(start, StringComparison.Ordinal));
        return own.Select(path => Path.GetRelativePath(folder, path).Replace('\\', '/'))
            .Concat(packed.Select(name => name[_kind.Length..]))
            .Where(name => name.EndsWith(ending, StringComparison.Ordinal))
            .Select(name => name[..^ending.Length])
            .Distinct().Order(StringComparer.Ordinal);
    }
}
