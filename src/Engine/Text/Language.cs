using System.Globalization;
using System.Text.Json;
using Jeffijoe.MessageFormat;

namespace Fenholt.Engine;

/// <summary>The texts of one language, read from its file on first use.</summary>
public sealed class Language
{
    /// <summary>Has no texts, so each text appears as its key.</summary>
    public static readonly Language None = new("", "");

    const string KeyNames = "key.";

    readonly Lazy<Dictionary<string, string>> _written, _texts;
    readonly Lazy<MessageFormatter> _formatter;
    readonly Lazy<Dictionary<string, object?>> _keys;
    readonly Language? _otherwise;

    /// <param name="otherwise">Provides the texts that this language lacks.</param>
    public Language(string code, string file, Language? otherwise = null)
    {
        (Code, _otherwise) = (code, otherwise);
        _written = _texts = new(() => file.Length > 0 ? Read(file) : []);
        _formatter = new(() => new MessageFormatter(useCache: true, CultureInfo.GetCultureInfo(code)));
        _keys = new(NameKeys);
    }

    Language(Language same, string device)
    {
        (Code, Device, _otherwise) = (same.Code, device, same._otherwise?.On(device));
        (_written, _formatter, _keys) = (same._written, same._formatter, new(NameKeys));
        _texts = device.Length == 0 ? _written : new(TextsOfDevice);
    }

    /// <summary>Such as "en".</summary>
    public string Code { get; }

    /// <summary>The input device whose keys the texts name.</summary>
    public string Device { get; } = "";

    public IReadOnlyDictionary<string, string> Texts => _texts.Value;

    /// <summary>
    /// The same language for another input device: for a gamepad, "key.walk.gamepad" replaces "key.walk".
    /// The result fills gaps such as {walk} in all texts.
    /// </summary>
    public Language On(string device) => device == Device ? this : new Language(this, device);

    internal string? Say(string key, (string Gap, object Value)[] values)
    {
        if (!_texts.Value.TryGetValue(key, out var text)) return _otherwise?.Say(key, values);
        if (!text.Contains('{')) return text;
        var filled = _keys.Value;
        if (values.Length > 0) filled = new(filled);
        foreach (var (gap, value) in values) filled[gap] = value is Phrase phrase ? phrase.In(this) : value;
        try { return _formatter.Value.FormatMessage(text, filled); }
        catch (Exception error)
        {
            // An unfilled gap in a sentence is better for the player than a crash.
            Log.Exception(error, key);
            return text;
        }
    }

    Dictionary<string, object?> NameKeys()
    {
        var names = _otherwise is null ? [] : new Dictionary<string, object?>(_otherwise._keys.Value);
        foreach (var (key, text) in _texts.Value)
            if (key.StartsWith(KeyNames, StringComparison.Ordinal) && key.IndexOf('.', KeyNames.Length) < 0)
                names[key[KeyNames.Length..]] = text;
        return names;
    }

    Dictionary<string, string> TextsOfDevice()
    {
        var (texts, ending) = (new Dictionary<string, string>(_written.Value), $".{Device}");
        foreach (var (key, text) in _written.Value)
            if (key.EndsWith(ending, StringComparison.Ordinal))
                texts[key[..^ending.Length]] = text;
        return texts;
    }

    /// <summary>The file may have trailing commas, and comments for translators.</summary>
    static Dictionary<string, string> Read(string file)
    {
        var texts = new Dictionary<string, string>();
        var reader = new Utf8JsonReader(File.ReadAllBytes(file), new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip });
        while (reader.Read())
        {
            if (reader.TokenType != JsonTokenType.PropertyName) continue;
            var key = reader.GetString()!;
            reader.Read();
            texts[key] = reader.GetString()!;
        }
        return texts;
    }
}
