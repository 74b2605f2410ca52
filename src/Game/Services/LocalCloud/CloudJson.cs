/*
 * Serialises the document maps of the local cloud as indented UTF-8 JSON and parses them again.
 * Copy first narrows a caller's values to the few types that WriteValue accepts, and the write
 * methods then call each other recursively through the tree. Reading mirrors this with one reader
 * passed by reference, and ReadMap turns marked maps back into timestamps and doubles. Unusable
 * input leaves Read as a JsonException, the type that callers catch.
 */
using System.Collections;
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Fenholt.Services;

/// <summary>
/// Converts the cloud's values to JSON and back without losing their types. A number with a dot or an exponent is a
/// double, any other number a 64-bit integer. Types that JSON does not have become a map with one special key.
/// </summary>
static class CloudJson
{
    const string TimestampMark = "$timestamp";
    const string DoubleMark = "$double";

    static readonly JsonReaderOptions s_reading = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };
    static readonly JsonWriterOptions s_writing = new() { Indented = true };

    public static FieldMap Read(ReadOnlySpan<byte> json)
    {
        // The JSON reader rejects a byte order mark, which some editors put at the start of a
        // file.
        if (json.StartsWith(Encoding.UTF8.Preamble)) json = json[Encoding.UTF8.Preamble.Length..];
        var reader = new Utf8JsonReader(json, s_reading);
        try
        {
            reader.Read();
            var value = ReadValue(ref reader);
            if (reader.Read()) throw new JsonException("Something follows the document.");
            // Besides lists and plain values this refuses null, and also a root that is itself a
            // marked map, since that has become a Timestamp or a double by now.
            return value as FieldMap ?? throw new JsonException("The document is no map.");
        }
        // The reader throws these for invalid UTF-8 and for invalid numbers in marked maps.
        catch (Exception error) when (error is InvalidOperationException or FormatException) { throw new JsonException(error.Message, error); }
    }

    public static byte[] Write(FieldMap fields)
    {
        var buffer = new System.Buffers.ArrayBufferWriter<byte>();
        // The using ends with this statement. Disposing the writer flushes it, and only then does
        // the buffer hold the whole document.
        using (var writer = new Utf8JsonWriter(buffer, s_writing)) WriteValue(writer, fields);
        return buffer.WrittenSpan.ToArray();
    }

    /// <summary>Copies a value at every depth and converts it to the types that the cloud stores.</summary>
    public static object? Copy(object? value) => value switch
    {
        null or string or bool or Timestamp => value,
        sbyte or byte or short or ushort or int or uint or long or ulong => Convert.ToInt64(value, CultureInfo.InvariantCulture),
        float or double => Convert.ToDouble(value, CultureInfo.InvariantCulture),
        IDictionary map => CopyMap(map),
        IEnumerable list => list.Cast<object?>().Select(Copy).ToList(),
        _ => throw new ArgumentException($"The cloud keeps no {value.GetType().Name}."),
    };

    static FieldMap CopyMap(IDictionary map)
    {
        var copy = new FieldMap(map.Count);
        // Keys must be strings; any other key fails the cast.
        foreach (DictionaryEntry entry in map) copy.Add((string)entry.Key, Copy(entry.Value));
        return copy;
    }

    /// <summary>
    /// Expects the reader on the first token of a value and leaves it on the last, so the loops in
    /// ReadMap and ReadList can simply read on.
    /// </summary>
    static object? ReadValue(ref Utf8JsonReader reader) => reader.TokenType switch
    {
        JsonTokenType.StartObject => ReadMap(ref reader),
        JsonTokenType.StartArray => ReadList(ref reader),
        JsonTokenType.Number => ReadNumber(ref reader),
        JsonTokenType.String => reader.GetString(),
        JsonTokenType.True => true,
        JsonTokenType.False => false,
        _ => null,
    };

    static object ReadMap(ref Utf8JsonReader reader)
    {
        var map = new FieldMap();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            var key = reader.GetString()!;
            reader.Read();
            // With a duplicate key the last value wins.
            map[key] = ReadValue(ref reader);
        }
        if (map.Count != 1) return map;
        // A mark counts only as the sole key and with content of the right shape. {"$timestamp":
        // [5, 0]} becomes a Timestamp, but [5, 0.5] holds a double in second place, so the result
        // stays an ordinary map.
        return map.GetAt(0) switch
        {
            (TimestampMark, List<object?> and [long seconds, long nanoseconds]) => ReadTimestamp(seconds, nanoseconds),
            (DoubleMark, string text) => double.Parse(text, CultureInfo.InvariantCulture),
            _ => map,
        };
    }

    static Timestamp ReadTimestamp(long seconds, long nanoseconds)
    {
        // Nanoseconds of 3000000000 do not fit an int; without checked they would wrap to a wrong
        // number. Read does not convert these two exception types, so it is done here.
        try { return new Timestamp(seconds, checked((int)nanoseconds)); }
        catch (Exception error) when (error is ArgumentException or OverflowException) { throw new JsonException(error.Message, error); }
    }

    static List<object?> ReadList(ref Utf8JsonReader reader)
    {
        var list = new List<object?>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray) list.Add(ReadValue(ref reader));
        return list;
    }

    static object ReadNumber(ref Utf8JsonReader reader)
    {
        // 1.0 and 1e3 become doubles, 1 becomes a long. A whole number beyond 64 bits is refused,
        // because a double could lose digits.
        if (reader.ValueSpan.IndexOfAny(".eE"u8) >= 0) return reader.GetDouble();
        return reader.TryGetInt64(out var whole) ? whole : throw new JsonException("A whole number is too large.");
    }

    /// <summary>
    /// Accepts just the types that Copy and Read produce. An int or a float, for example, throws,
    /// so values from elsewhere must pass through Copy first.
    /// </summary>
    static void WriteValue(Utf8JsonWriter writer, object? value)
    {
        switch (value)
        {
            case null: writer.WriteNullValue(); break;
            case string text: writer.WriteStringValue(text); break;
            case bool yes: writer.WriteBooleanValue(yes); break;
            case long whole: writer.WriteNumberValue(whole); break;
            case double number: WriteDouble(writer, number); break;
            // The cast matters: as an int, the nanoseconds would reach the default case and throw.
            case Timestamp time: WriteMarked(writer, TimestampMark, new List<object?> { time.Seconds, (long)time.Nanoseconds }); break;
            case FieldMap map: WriteMap(writer, map); break;
            case List<object?> list: WriteList(writer, list); break;
            default: throw new ArgumentException($"The cloud keeps no {value.GetType().Name}.");
        }
    }

    static void WriteMap(Utf8JsonWriter writer, FieldMap map)
    {
        writer.WriteStartObject();
        foreach (var (key, value) in map)
        {
            writer.WritePropertyName(key);
            WriteValue(writer, value);
        }
        writer.WriteEndObject();
    }

    static void WriteList(Utf8JsonWriter writer, List<object?> list)
    {
        writer.WriteStartArray();
        foreach (var value in list) WriteValue(writer, value);
        writer.WriteEndArray();
    }

    static void WriteDouble(Utf8JsonWriter writer, double number)
    {
        var text = number.ToString("R", CultureInfo.InvariantCulture);
        // JSON has no NaN or infinity, so these are written as text, such as {"$double": "NaN"}.
        // The double 3 gives the text "3" and needs ".0" to come back as a double, while 1E+20
        // already has its exponent.
        if (!double.IsFinite(number)) WriteMarked(writer, DoubleMark, text);
        else writer.WriteRawValue(text.AsSpan().ContainsAny('.', 'E') ? text : text + ".0");
    }

    static void WriteMarked(Utf8JsonWriter writer, string mark, object content)
    {
        writer.WriteStartObject();
        writer.WritePropertyName(mark);
        WriteValue(writer, content);
        writer.WriteEndObject();
    }
}
