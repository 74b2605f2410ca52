using System.Text.Json;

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

    public void SetString(string key, string value) => Set(key, writer => writer.WriteStringValue(value));
    public void SetInt(string key, int value) => Set(key, writer => writer.WriteNumberValue(value));
    public void SetFloat(string key, float value) => Set(key, writer => writer.WriteNumberValue(value));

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

    void Set(string key, Action<Utf8JsonWriter> write)
    {
        var element = JsonElement.Parse(Json(write));
        if (_values.TryGetValue(key, out var old) && JsonElement.DeepEquals(old, element)) return;
        _values[key] = element;
        Save();
    }

    // The disk may take its time, and values change in the middle of play.
    void Save()
    {
        var content = Json(writer =>
        {
            writer.WriteStartObject();
            foreach (var (key, value) in _values)
            {
                writer.WritePropertyName(key);
                value.WriteTo(writer);
            }
            writer.WriteEndObject();
        });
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

    // Every start reads and writes these, and would wait longer for a serialiser to get ready.
    static byte[] Json(Action<Utf8JsonWriter> write)
    {
        var content = new MemoryStream();
        using (var writer = new Utf8JsonWriter(content)) write(writer);
        return content.ToArray();
    }

    static Dictionary<string, JsonElement> Read(string path)
    {
        var values = new Dictionary<string, JsonElement>();
        if (!File.Exists(path)) return values;
        try
        {
            var file = JsonElement.Parse(File.ReadAllText(path));
            if (file.ValueKind != JsonValueKind.Object) throw new JsonException("It has no keys.");
            foreach (var value in file.EnumerateObject()) values[value.Name] = value.Value;
            return values;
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
