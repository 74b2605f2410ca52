using System.Text.Json;

namespace Fenholt.Engine;

/// <summary>
/// Small values that the device keeps under a key: texts, whole numbers and decimals.
/// A value of another kind reads as missing.
/// </summary>
public class Preferences : IDisposable
{
    readonly PreferencesFile _file;
    readonly string _owner = "";
    readonly bool _inherits;

    /// <param name="path">The file, made with the first value that is set.</param>
    /// <exception cref="IOException">Another program keeps the file to itself.</exception>
    public Preferences(string path) : this(path, secret: false) { }

    /// <summary>Forgotten with the program.</summary>
    public Preferences() => _file = new(null, secret: false);

    private protected Preferences(string path, bool secret) => _file = new(path, secret);

    Preferences(PreferencesFile file, string owner, bool inherits) => (_file, _owner, _inherits) = (file, owner, inherits);

    /// <summary>The values that belong to one of several people, whose own ones never meet.</summary>
    /// <param name="inherits">Those from before there were owners are his, too.</param>
    public Preferences Of(string owner, bool inherits = false) => new(_file, PrefixOf(owner), inherits);

    /// <summary>For somebody who goes on under another name.</summary>
    public void HandOver(string owner, string heir)
    {
        foreach (var key in _file.Values.Keys.Where(key => key.StartsWith(PrefixOf(owner), StringComparison.Ordinal)).ToArray())
            if (_file.Values.Remove(key, out var value))
                _file.Values.TryAdd(PrefixOf(heir) + key[PrefixOf(owner).Length..], value);
        _file.Save();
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

    /// <summary>Everybody's.</summary>
    public void DeleteAll()
    {
        _file.Values.Clear();
        _file.Save();
    }

    /// <summary>Blocks until everything set so far is in the file.</summary>
    public void Flush() => _file.Flush();

    public void Dispose() => Flush();

    JsonElement? Find(string key, JsonValueKind kind) =>
        _file.Values.TryGetValue(Own(key), out var value) && value.ValueKind == kind ? value : null;

    void Set(string key, Action<Utf8JsonWriter> write)
    {
        var (own, element) = (Own(key), JsonElement.Parse(PreferencesFile.Json(write)));
        if (_file.Values.TryGetValue(own, out var old) && JsonElement.DeepEquals(old, element)) return;
        _file.Values[own] = element;
        _file.Save();
    }

    string Own(string key)
    {
        var own = _owner + key;
        if (_inherits && _file.Values.Remove(key, out var value)) _file.Values.TryAdd(own, value);
        return own;
    }

    static string PrefixOf(string owner) => owner + "/";
}

/// <summary>Values that no other account of the device may read.</summary>
public sealed class ProtectedPreferences(string path) : Preferences(path, secret: true);
