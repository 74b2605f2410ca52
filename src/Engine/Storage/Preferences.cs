using System.Text.Json;

namespace Fenholt.Engine;

/// <summary>
/// Small values that the device keeps by key: texts, integers and decimals.
/// A value of another type counts as missing.
/// </summary>
public class Preferences : IDisposable
{
    readonly PreferencesFile _file;
    readonly string _owner = "";
    readonly bool _inherits;

    /// <param name="path">The file. It is created with the first value that is set.</param>
    /// <exception cref="IOException">Another program has locked the file.</exception>
    public Preferences(string path) : this(path, secret: false) { }

    /// <summary>Keeps the values in memory only.</summary>
    public Preferences() => _file = new(null, secret: false);

    private protected Preferences(string path, bool secret) => _file = new(path, secret);

    Preferences(PreferencesFile file, string owner, bool inherits) => (_file, _owner, _inherits) = (file, owner, inherits);

    /// <summary>The values of one owner, separate from those of all others.</summary>
    /// <param name="inherits">Whether this owner takes over values that were stored without an owner.</param>
    public Preferences Of(string owner, bool inherits = false) => new(_file, PrefixOf(owner), inherits);

    /// <summary>Moves the values of an owner to another name. A value that holds the old name gets the new one.</summary>
    public void HandOver(string owner, string heir)
    {
        var name = Element(writer => writer.WriteStringValue(heir));
        foreach (var key in _file.Values.Keys.Where(key => key.StartsWith(PrefixOf(owner), StringComparison.Ordinal)).ToArray())
            if (_file.Values.Remove(key, out var value))
                _file.Values.TryAdd(PrefixOf(heir) + key[PrefixOf(owner).Length..], IsText(value, owner) ? name : value);
        _file.Save();

        static bool IsText(JsonElement value, string text) => value.ValueKind == JsonValueKind.String && value.ValueEquals(text);
    }

    public bool Has(string key) => _file.Values.ContainsKey(Own(key));

    public string GetString(string key, string otherwise = "") =>
        Find(key, JsonValueKind.String) is { } text ? text.GetString()! : otherwise;

    public int GetInt(string key, int otherwise = 0) =>
        Find(key, JsonValueKind.Number) is { } number && number.TryGetInt32(out var value) ? value : otherwise;

    public float GetFloat(string key, float otherwise = 0) =>
        Find(key, JsonValueKind.Number)?.GetSingle() ?? otherwise;

    public void SetString(string key, string value) => Set(key, writer => writer.WriteStringValue(value));
    public void SetInt(string key, int value) => Set(key, writer => writer.WriteNumberValue(value));
    public void SetFloat(string key, float value) => Set(key, writer => writer.WriteNumberValue(value));

    public void Delete(string key)
    {
        if (_file.Values.Remove(Own(key))) _file.Save();
    }

    /// <summary>Deletes all values, those of other players too.</summary>
    public void DeleteAll()
    {
        _file.Values.Clear();
        _file.Save();
    }

    /// <summary>Blocks until all changes are in the file.</summary>
    public void Flush() => _file.Flush();

    public void Dispose() => Flush();

    JsonElement? Find(string key, JsonValueKind kind) =>
        _file.Values.TryGetValue(Own(key), out var value) && value.ValueKind == kind ? value : null;

    void Set(string key, Action<Utf8JsonWriter> write)
    {
        var (own, element) = (Own(key), Element(write));
        if (_file.Values.TryGetValue(own, out var old) && JsonElement.DeepEquals(old, element)) return;
        _file.Values[own] = element;
        _file.Save();
    }

    static JsonElement Element(Action<Utf8JsonWriter> write) => JsonElement.Parse(PreferencesFile.Json(write));

    string Own(string key)
    {
        var own = _owner + key;
        if (_inherits && _file.Values.Remove(key, out var value)) _file.Values.TryAdd(own, value);
        return own;
    }

    static string PrefixOf(string owner) => owner + "/";
}

/// <summary>Values that other accounts on this device cannot read.</summary>
public sealed class ProtectedPreferences(string path) : Preferences(path, secret: true);
