/*
 * Maps a collection and an id to a JSON file and runs the file work through the cloud connection.
 * The instance methods check names and copy the fields first, then queue a call that uses the
 * static Read, TryRead and Write. Those static methods touch the disk directly, so callers such as
 * the accounts wrap them in a connection call of their own.
 */
using System.Text.Json;

namespace Fenholt.Services;

/// <summary>
/// Stores each document as a file. Nothing is cached between calls, because several computers may share
/// the folder.
/// </summary>
sealed class LocalDatabase(string folder, CloudConnection connection) : IDocumentDatabase
{
    public async Task<FieldMap?> GetAsync(string collection, string id)
    {
        var path = PathOf(collection, id);
        return await connection.Ask(CloudCalls.Read, () => Read(path));
    }

    public async Task SetAsync(string collection, string id, IReadOnlyDictionary<string, object?> fields, SetOptions options)
    {
        var path = PathOf(collection, id);
        // Copied before the first await, so the caller may change its map afterwards. The map must
        // also be a non-generic IDictionary, as Dictionary is; Copy would take another kind for a
        // list and fail.
        var copy = (FieldMap)CloudJson.Copy(fields)!;
        await connection.Ask(CloudCalls.Write, () => Write(path, copy, options));
    }

    public async Task<bool> ReplaceAsync(
        string collection, string id, IReadOnlyDictionary<string, object?> fields, Func<FieldMap?, bool> mayReplace)
    {
        var path = PathOf(collection, id);
        var copy = (FieldMap)CloudJson.Copy(fields)!;
        // Reading, deciding and writing form one queued call, so no other call of this connection
        // comes between them.
        return await connection.Ask(CloudCalls.Write, () =>
        {
            // An unreadable document must neither lock its player out nor be lost.
            if (!TryRead(path, out var document)) SafeFile.SetAside(path);
            // Gets null for a missing document and also for an unreadable one, which stays set
            // aside even if the answer is no.
            if (!mayReplace(document)) return false;
            Write(path, copy, SetOptions.Overwrite);
            return true;
        });
    }

    /// <summary>
    /// True means that the queued calls have ended, not that they succeeded.
    /// </summary>
    public bool WaitForPendingWrites(TimeSpan limit) => connection.WaitForAll(limit);

    public string PathOf(string collection, string id) =>
        Path.Combine(folder, PlainName(collection), PlainName(id) + ".json");

    /// <summary>Sorted, so that all computers see the same order. Other files, such as conflict copies of a synchronised folder, are ignored.</summary>
    public IEnumerable<string> IdsIn(string collection)
    {
        var place = Path.Combine(folder, PlainName(collection));
        return !Directory.Exists(place) ? [] : Directory.EnumerateFiles(place, "*.json")
            .Select(static path => Path.GetFileNameWithoutExtension(path)).Where(IsPlain).Order(StringComparer.Ordinal);
    }

    public static FieldMap? Read(string path)
    {
        if (!File.Exists(path)) return null;
        try { return CloudJson.Read(SafeFile.Read(path)); }
        catch (JsonException error) { throw new CloudException($"{path} is no sound document: {error.Message}", error); }
    }

    /// <returns>False if the document cannot be read.</returns>
    public static bool TryRead(string path, out FieldMap? document)
    {
        document = null;
        // Only a CloudException counts as unreadable. An IOException, for instance from a locked
        // file, passes through, so ReplaceAsync does not set a sound document aside.
        try { document = IsDocument(path) ? Read(path) : throw new CloudException($"{path} is no document."); }
        catch (CloudException error)
        {
            Log.Error(error.Message);
            return false;
        }
        return true;
    }

    public static void Write(string path, FieldMap fields, SetOptions options)
    {
        // A missing document is simply created. An unreadable one makes Read throw before anything
        // is overwritten.
        if (options == SetOptions.MergeAll && Read(path) is { } stored)
        {
            Merge(stored, fields);
            fields = stored;
        }
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        SafeFile.Write(path, CloudJson.Write(fields));
    }

    /// <summary>False if the path is a folder or a broken link. A missing file is fine.</summary>
    static bool IsDocument(string path)
    {
        // File.Exists is false for a folder, so Read alone would report it as a missing document.
        if (Directory.Exists(path)) return false;
        var file = new FileInfo(path);
        try { return file.LinkTarget is null || file.ResolveLinkTarget(returnFinalTarget: true) is { Exists: true }; }
        catch (IOException) { return false; }
    }

    /// <summary>
    /// Merges nested maps key by key and replaces everything else, lists included. {a: {x: 1}, b:
    /// 2} changed by {a: {y: 3}} gives {a: {x: 1, y: 3}, b: 2}. A null is stored and does not
    /// remove the key.
    /// </summary>
    static void Merge(FieldMap target, FieldMap changes)
    {
        foreach (var (key, value) in changes)
        {
            if (value is FieldMap inner && target.TryGetValue(key, out var old) && old is FieldMap oldInner) Merge(oldInner, inner);
            else target[key] = value;
        }
    }

    static string PlainName(string name) => IsPlain(name) ? name : throw new ArgumentException($"\"{name}\" cannot name a document.");

    /// <summary>
    /// Without dots and separators a name stays a single path segment.
    /// </summary>
    public static bool IsPlain(string name) =>
        name.Length is > 0 and <= 100 && name.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter is '-' or '_');
}
