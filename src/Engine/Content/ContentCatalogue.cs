using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Fenholt.Engine;

/// <summary>
/// Content that is requested by name, wherever it is stored. A catalogue file lists it. Downloads stay on the device and
/// are not repeated.
/// </summary>
/// <param name="folder">For downloaded content.</param>
public sealed class ContentCatalogue(string folder)
{
    readonly Dictionary<string, ContentLocation> _locations = [];

    public List<IContentProvider> Providers { get; } = [];

    /// <summary>Can replace the address that the catalogue gives for a location.</summary>
    public Func<ContentLocation, string> InternalIdTransform { get; set; } = static location => location.InternalId;

    /// <summary>Can change the final address of a request.</summary>
    public Func<string, string> WebRequestOverride { get; set; } = static address => address;

    /// <summary>The location of the catalogue file itself.</summary>
    public ContentLocation? Source { get; set; }

    public bool Knows(string key) => _locations.ContainsKey(key);

    public string AddressOf(ContentLocation location) => WebRequestOverride(InternalIdTransform(location));

    /// <summary>The name is a hash, so that a catalogue cannot choose where a file is written.</summary>
    public string PathOf(ContentLocation location) =>
        Path.Combine(folder, Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{location.PrimaryKey} {location.Version}")))[..24]);

    /// <summary>Returns the content and its dependencies, without those that are on the device.</summary>
    /// <exception cref="KeyNotFoundException">No available catalogue lists it.</exception>
    public async Task<IReadOnlyList<ContentLocation>> FindMissing(string key)
    {
        if (!Knows(key)) await ReadSource();
        return [.. With(key).Where(location => !File.Exists(PathOf(location)))];
    }

    public async Task<long> GetDownloadSizeAsync(string key) => (await FindMissing(key)).Sum(static location => location.Size);

    public ContentDownload DownloadDependencies(string key) => new(this, [.. With(key).Select(Provide)]);

    public ContentOperation Provide(ContentLocation location)
    {
        var operation = new ContentOperation(location);
        if (File.Exists(PathOf(location)))
        {
            if (ContentBundle.Open(PathOf(location)) is { } bundle)
            {
                operation.Complete(bundle);
                return operation;
            }
            File.Delete(PathOf(location));
        }
        if (Providers.Find(provider => provider.ProviderId == location.ProviderId) is { } provider) provider.Provide(operation);
        else operation.Fail(new InvalidOperationException($"There is no provider for \"{location.PrimaryKey}\"."));
        return operation;
    }

    public void Release(ContentOperation operation)
    {
        if (!operation.IsValid) return;
        operation.Release();
        Providers.Find(provider => provider.ProviderId == operation.Location.ProviderId)?.Release(operation.Location, operation.Result);
    }

    /// <summary>Deletes downloads that an update has replaced.</summary>
    public void DeleteOld()
    {
        if (!Directory.Exists(folder)) return;
        var current = _locations.Values.Append(Source).OfType<ContentLocation>().Select(PathOf).ToHashSet();
        foreach (var path in Directory.GetFiles(folder))
            if (!current.Contains(path))
                File.Delete(path);
    }

    IEnumerable<ContentLocation> With(string key)
    {
        var keys = new List<string> { key };
        for (var i = 0; i < keys.Count; i++)
        {
            var location = _locations.TryGetValue(keys[i], out var found) ? found : throw new KeyNotFoundException($"There is no content \"{keys[i]}\".");
            keys.AddRange((location.Dependencies ?? []).Except(keys));
            yield return location;
        }
    }

    async Task ReadSource()
    {
        if (Source is null) throw new KeyNotFoundException("There is no catalogue.");
        var path = PathOf(Source);
        if (!File.Exists(path))
        {
            var operation = new ContentOperation(Source);
            Providers.Find(provider => provider.ProviderId == Source.ProviderId)!.Provide(operation);
            await operation.End;
            Directory.CreateDirectory(folder);
            SafeFile.Write(path, operation.Result as byte[] ?? throw operation.Error!);
        }
        try
        {
            foreach (var location in JsonSerializer.Deserialize(SafeFile.Read(path), CatalogueJson.Default.ContentLocationArray)!)
                _locations[location.PrimaryKey] = location;
        }
        catch (Exception error) when (error is JsonException or NullReferenceException or ArgumentNullException)
        {
            File.Delete(path);
            throw new InvalidDataException("The catalogue is damaged.", error);
        }
    }
}

/// <summary>Several pieces of content that are downloaded together.</summary>
public sealed class ContentDownload(ContentCatalogue catalogue, IReadOnlyList<ContentOperation> parts)
{
    public IReadOnlyList<ContentOperation> Parts => parts;
    public bool IsDone => parts.All(static part => part.IsDone);
    public Exception? Error => parts.FirstOrDefault(static part => part.Error is not null)?.Error;
    public long Downloaded => parts.Sum(static part => part.Downloaded);

    public void Release()
    {
        foreach (var part in parts) catalogue.Release(part);
    }
}

/// <summary>Generated at build time, so that the start does not wait for its compilation.</summary>
[JsonSourceGenerationOptions(PropertyNameCaseInsensitive = true)]
[JsonSerializable(typeof(ContentLocation[]))]
sealed partial class CatalogueJson : JsonSerializerContext;
