using System.Text;
using System.Text.Json;

namespace Fenholt.Engine;

/// <summary>The values of all owners in one file, which is read once and written after each change.</summary>
sealed class PreferencesFile(string? path, bool secret)
{
    Task _writing = Task.CompletedTask;
    volatile bool _hasFailed;

    public Dictionary<string, JsonElement> Values { get; } = path is null ? [] : Read(path);

    // Writes on another thread, because the disk may be slow and values change during play.
    public void Save()
    {
        if (path is null) return;
        var content = Json(writer =>
        {
            writer.WriteStartObject();
            foreach (var (key, value) in Values)
            {
                writer.WritePropertyName(key);
                value.WriteTo(writer);
            }
            writer.WriteEndObject();
        });
        _writing = _writing.ContinueWith(_ => Write(path, content), TaskScheduler.Default);
    }

    /// <summary>Tries again if the last attempt failed: the disk may have room by now.</summary>
    public void Flush()
    {
        _writing.Wait();
        if (!_hasFailed) return;
        Save();
        _writing.Wait();
    }

    // Works without a serialiser, which would delay every start while it initialises.
    public static byte[] Json(Action<Utf8JsonWriter> write)
    {
        var content = new MemoryStream();
        using (var writer = new Utf8JsonWriter(content)) write(writer);
        return content.ToArray();
    }

    void Write(string path, byte[] content)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            SafeFile.Write(path, content, secret);
            _hasFailed = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            _hasFailed = true;
            Log.Error($"Preferences were not written: {error.Message}");
        }
    }

    static Dictionary<string, JsonElement> Read(string path)
    {
        var values = new Dictionary<string, JsonElement>();
        if (!File.Exists(path)) return values;
        var content = SafeFile.ReadWhenFree(path);
        try
        {
            var file = JsonElement.Parse(Encoding.UTF8.GetString(content).TrimStart('\uFEFF'));
            if (file.ValueKind != JsonValueKind.Object) throw new JsonException("It is not a JSON object.");
            foreach (var value in file.EnumerateObject()) values[value.Name] = value.Value;
            return values;
        }
        catch (JsonException error)
        {
            Log.Warning($"The preferences cannot be read and were reset ({error.Message}); {SetAside(path)}");
            return [];
        }
    }

    static string SetAside(string path)
    {
        try { return $"the old file is now {SafeFile.SetAside(path)}"; }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { return error.Message; }
    }
}
