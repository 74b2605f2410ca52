namespace Fenholt.Services;

/// <summary>
/// Stores documents, each with a collection and an id. Fields can be 64-bit integers, doubles, booleans, texts,
/// timestamps, null, lists and maps. Writing converts all other number and collection types.
/// </summary>
public interface IDocumentDatabase
{
    /// <returns>Null if there is no such document.</returns>
    Task<OrderedDictionary<string, object?>?> GetAsync(string collection, string id);

    /// <summary>Copies the fields at once. Writes happen in the order of the calls.</summary>
    Task SetAsync(string collection, string id, IReadOnlyDictionary<string, object?> fields, SetOptions options);

    /// <summary>Replaces the document if the current one may be replaced.</summary>
    /// <param name="mayReplace">Receives the current document, or null if there is none. May run on another thread.</param>
    /// <returns>Whether the document was written.</returns>
    Task<bool> ReplaceAsync(
        string collection, string id, IReadOnlyDictionary<string, object?> fields, Func<OrderedDictionary<string, object?>?, bool> mayReplace);

    /// <summary>Blocks until all pending writes have ended, or the time limit is reached.</summary>
    bool WaitForPendingWrites(TimeSpan limit);
}

public enum SetOptions
{
    /// <summary>Replaces the whole document.</summary>
    Overwrite,

    /// <summary>Maps are merged key by key at every depth; everything else is replaced.</summary>
    MergeAll,
}
