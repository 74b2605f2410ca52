using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Fenholt.Engine;

/// <summary>
/// Small values that the device keeps under a key: texts, whole numbers and decimals.
/// A value of another kind reads as missing.
/// </summary>
public class Preferences : IDisposable
{
    readonly string _path;
    readonly bool _secret;
    readonly Dictionary<string, JsonElement> _values;
    Task _writing = Task.CompletedTask;

    /// <param name="path">The file, made with the first value that is set.</param>
    public Preferences(string path) : this(path, secret: false) { }

    private protected Preferences(string path, bool secret)
    {
        _path = path;
        _secret = secret;
        _values = Read(path);
    }

    public bool Has(string key) => _values.ContainsKey(key);

    public string GetString(string key, string otherwise = "") =>
        Find(key, JsonValueKind.String) is { } text ? text.GetString()! : otherwise;

    public int GetInt(string key, int otherwise = 0) =>
        Find(key, JsonValueKind.Number) is { } number && number.TryGetInt32(out var value) ? value : otherwise;

    public float GetFloat(string key, float otherwise = 0) =>
        Find(key, JsonValueKind.Number)?.GetSingle() ?? otherwise;

    public void SetString(string key, string value) => Set(key, value, PreferencesJson.Default.String);
    public void SetInt(string key, int value) => Set(key, value, PreferencesJson.Default.Int32);
    public void SetFloat(string key, float value) => Set(key, value, PreferencesJson.Default.Single);

    public void Delete(string key)
    {
        if (_values.Remove(key)) Save();
    }

    public void DeleteAll()
    {
        _values.Clear();
        Save();
    }

    /// <summary>Blocks until everything set so far is in the file.</summary>
    public void Flush() => _writing.Wait();

    public void Dispose() => Flush();

    JsonElement? Find(string key, JsonValueKind kind) =>
        _values.TryGetValue(key, out var value) && value.ValueKind == kind ? value : null;

    void Set<T>(string key, T value, JsonTypeInfo<T> type)
    {
        var element = JsonSerializer.SerializeToElement(value, type);
        if (_values.TryGetValue(key, out var old) && JsonElement.DeepEquals(old, element)) return;
        _values[key] = element;
        Save();
    }

    // The disk may take its time, and values change in the middle of play.
    void Save()
    {
        var content = JsonSerializer.SerializeToUtf8Bytes(_values, PreferencesJson.Default.DictionaryStringJsonElement);
        _writing = _writing.ContinueWith(_ => Write(content), TaskScheduler.Default);
    }

    void Write(byte[] content)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(_path))!);
            SafeFile.Write(_path, content, _secret);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Preferences were not written: {error.Message}");
        }
    }

    static Dictionary<string, JsonElement> Read(string path)
    {
        if (!File.Exists(path)) return [];
        try
        {
            return JsonSerializer.Deserialize(File.ReadAllText(path), PreferencesJson.Default.DictionaryStringJsonElement) ?? [];
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The preferences cannot be read and start anew ({error.Message}); {SetAside(path)}");
            return [];
        }
    }

    static string SetAside(string path)
    {
        try { return $"the old file is now {SafeFile.SetAside(path)}"; }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { return error.Message; }
    }
}

/// <summary>Values that no other account of the device may read.</summary>
public sealed class ProtectedPreferences(string path) : Preferences(path, secret: true);

/// <summary>Made with the program, so that no start waits for it to be compiled.</summary>
[JsonSerializable(typeof(Dictionary<string, JsonElement>))]
[JsonSerializable(typeof(int))]
[JsonSerializable(typeof(float))]
sealed partial class PreferencesJson : JsonSerializerContext;
