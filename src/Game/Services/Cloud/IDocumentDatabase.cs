namespace Fenholt.Services;

/// <summary>
/// Documents of typed fields, each under a collection and an id. Fields hold 64-bit integers, doubles,
/// booleans, texts, timestamps, null, lists and maps; writing accepts every number type and collection.
/// </summary>
public interface IDocumentDatabase
{
    /// <returns>The document as it is now, or null when there is none.</returns>
    Task<OrderedDictionary<string, object?>?> GetAsync(string collection, string id);

    /// <summary>The fields are taken as they are at the call; writes happen in the order of the calls.</summary>
    Task SetAsync(string collection, string id, IReadOnlyDictionary<string, object?> fields, SetOptions options);

    /// <summary>Overwrites the document, unless somebody else has put another one there.</summary>
    /// <param name="mayReplace">Sees what is there now, null for nothing, and may run on another thread.</param>
    /// <returns>Whether it was written.</returns>
    Task<bool> ReplaceAsync(
        string collection, string id, IReadOnlyDictionary<string, object?> fields, Func<OrderedDictionary<string, object?>?, bool> mayReplace);

    /// <summary>Blocks until every write asked for so far has ended, or the time is up.</summary>
    bool WaitForPendingWrites(TimeSpan limit);
}

public enum SetOptions
{
    /// <summary>The document becomes exactly the given fields.</summary>
    Overwrite,

    /// <summary>Maps are merged key by key at every depth; everything else is replaced.</summary>
    MergeAll,
}
