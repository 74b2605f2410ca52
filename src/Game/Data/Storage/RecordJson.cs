/*
 * Turns a graph of objects into UTF-8 JSON and back by reflection. The two public methods start
 * recursive ones, which pick a branch by type: plain value, map, list or record. Both directions
 * take a record's keys from MembersOf, whose cache is the one state shared between calls. A record
 * that is not exactly of its declared type is written with a type name, from which FindSubtype
 * chooses the class on reading. Unknown keys are skipped and missing ones leave the field as
 * constructed, so a save may differ somewhat from the current classes.
 */
using System.Buffers;
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Fenholt.Data;

/// <summary>
/// Reads and writes records as JSON, field by field. The standard serializer would first compile code for several hundred
/// fields, which takes much longer at each start than reading the file.
/// </summary>
static class RecordJson
{
    const string TypeKey = "$type";

    /// <summary>
    /// Reflection on a type is done once and then reused. Two threads may build the same entry at
    /// once, which is harmless because both results are equal.
    /// </summary>
    static readonly ConcurrentDictionary<Type, Member[]> s_members = new();

    public static ReadOnlySpan<byte> Write(object content)
    {
        var buffer = new ArrayBufferWriter<byte>();
        // The writer must be disposed before the span is taken, because it hands its last bytes to
        // the buffer only then. The root is its own declared type and so gets no type name.
        using (var writer = new Utf8JsonWriter(buffer)) Write(writer, content, content.GetType());
        return buffer.WrittenSpan;
    }

    /// <exception cref="JsonException">The text is not valid JSON or does not fit the record.</exception>
    public static T Read<T>(ReadOnlySpan<byte> json) where T : class
    {
        // Some editors add a byte order mark.
        if (json.StartsWith(Encoding.UTF8.Preamble)) json = json[Encoding.UTF8.Preamble.Length..];
        var reader = new Utf8JsonReader(json);
        try
        {
            reader.Read();
            var record = (T?)Read(ref reader, typeof(T));
            // Must find the end of the text: the reader throws if anything but white space follows
            // the first value.
            reader.Read();
            return record ?? throw new JsonException("The text holds nothing.");
        }
        catch (Exception misfit) when (misfit is InvalidOperationException or FormatException)
        {
            // The reader throws InvalidOperationException for a string in an int field and
            // FormatException for 1.5 in one. Callers get a single exception type with the
            // position, counted without a byte order mark.
            throw new JsonException($"{misfit.Message} At byte {reader.TokenStartIndex}.", misfit);
        }
    }

    static void Write(Utf8JsonWriter writer, object? value, Type declaredType)
    {
        switch (value)
        {
            case null: writer.WriteNullValue(); break;
            case string text: writer.WriteStringValue(text); break;
            case bool flag: writer.WriteBooleanValue(flag); break;
            case int number: writer.WriteNumberValue(number); break;
            case long number: writer.WriteNumberValue(number); break;
            // JSON has no infinity, and one invalid number must not prevent the save.
            case float number: writer.WriteNumberValue(float.IsFinite(number) ? number : 0); break;
            case double number: writer.WriteNumberValue(double.IsFinite(number) ? number : 0); break;
            // Stored by number, so members can be renamed but not renumbered without changing old
            // saves. The cast unboxes, which needs an enum based on int.
            case Enum: writer.WriteNumberValue((int)value); break;
            case Timestamp time: WriteRecord(writer, SavableTimestamp.FromTimestamp(time), typeof(SavableTimestamp)); break;
            // Must stay before the list case, because an OrderedDictionary is an IList too and
            // would lose its keys there.
            case IDictionary map: WriteMap(writer, map, ElementOf(declaredType)); break;
            case IList list: WriteList(writer, list, ElementOf(declaredType)); break;
            // A number type without a case above would end here as an object, so a new one needs a
            // case here and in Read.
            default: WriteRecord(writer, value, declaredType); break;
        }
    }

    static void WriteMap(Utf8JsonWriter writer, IDictionary map, Type elementType)
    {
        writer.WriteStartObject();
        foreach (DictionaryEntry entry in map)
        {
            writer.WritePropertyName((string)entry.Key);
            Write(writer, entry.Value, elementType);
        }
        writer.WriteEndObject();
    }

    static void WriteList(Utf8JsonWriter writer, IList list, Type elementType)
    {
        writer.WriteStartArray();
        foreach (var element in list) Write(writer, element, elementType);
        writer.WriteEndArray();
    }

    static void WriteRecord(Utf8JsonWriter writer, object record, Type declaredType)
    {
        var type = record.GetType();
        writer.WriteStartObject();
        // A WeaponItemDataConfig in a map of ItemDataConfig gets the key; a plain ItemDataConfig
        // does not.
        if (type != declaredType) writer.WriteString(TypeKey, $"{type.FullName}, {type.Assembly.GetName().Name}");
        foreach (var member in MembersOf(type))
        {
            // A null is left out, so on reading the field keeps what its initializer gave it.
            if (member.Get(record) is not { } value) continue;
            writer.WritePropertyName(member.Key);
            Write(writer, value, member.Type);
        }
        writer.WriteEndObject();
    }

    /// <summary>
    /// On entry the reader stands on the first token of the value, and on return on its last one.
    /// The loops of the callers rely on this.
    /// </summary>
    static object? Read(ref Utf8JsonReader reader, Type type)
    {
        // A null for an int falls through to GetInt32, which throws, so it counts as a misfit and
        // not as 0.
        if (reader.TokenType == JsonTokenType.Null && !type.IsValueType) return null;
        if (type == typeof(string)) return reader.GetString();
        if (type == typeof(bool)) return reader.GetBoolean();
        if (type == typeof(int)) return reader.GetInt32();
        if (type == typeof(long)) return reader.GetInt64();
        if (type == typeof(float)) return reader.GetSingle();
        if (type == typeof(double)) return reader.GetDouble();
        if (type.IsEnum) return Enum.ToObject(type, reader.GetInt32());
        if (type == typeof(Timestamp)) return ((SavableTimestamp)ReadRecord(ref reader, typeof(SavableTimestamp))).ToTimestamp();
        // Maps come before lists for the same reason as in Write.
        if (type.IsAssignableTo(typeof(IDictionary))) return ReadMap(ref reader, type);
        if (type.IsAssignableTo(typeof(IList))) return ReadList(ref reader, type);
        return ReadRecord(ref reader, type);
    }

    /// <summary>Skips entries that are null, so that the game does not have to check for them.</summary>
    static IDictionary ReadMap(ref Utf8JsonReader reader, Type type)
    {
        Expect(ref reader, JsonTokenType.StartObject);
        var map = (IDictionary)Activator.CreateInstance(type)!;
        var elementType = ElementOf(type);
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var key = reader.GetString()!;
            reader.Read();
            // If a key occurs twice, the later value wins.
            if (Read(ref reader, elementType) is { } value) map[key] = value;
        }
        return map;
    }

    static IList ReadList(ref Utf8JsonReader reader, Type type)
    {
        Expect(ref reader, JsonTokenType.StartArray);
        var list = (IList)Activator.CreateInstance(type)!;
        var elementType = ElementOf(type);
        // Null elements are dropped, so later ones move up: [5, null, 7] becomes a list of two.
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
            if (Read(ref reader, elementType) is { } value) list.Add(value);
        return list;
    }

    static object ReadRecord(ref Utf8JsonReader reader, Type declaredType)
    {
        Expect(ref reader, JsonTokenType.StartObject);
        // The reader is a struct and is passed by value here, so the search moves a copy and this
        // one stays at the start of the object. A sealed type has no subtypes and needs no search.
        var type = declaredType.IsSealed ? declaredType : FindSubtype(reader, declaredType);
        var record = Activator.CreateInstance(type)!;
        var members = MembersOf(type);
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            // Null for an unknown key, for the type name and for a property, which has no field to
            // set. The value is then skipped with all that it contains.
            var field = Find(members, ref reader)?.Field;
            reader.Read();
            if (field is null) reader.Skip();
            else field.SetValue(record, Read(ref reader, field.FieldType));
        }
        return record;
    }

    static Member? Find(Member[] members, ref Utf8JsonReader reader)
    {
        // Compares bytes, so no string is created for each key. Upper and lower case differ.
        foreach (var member in members)
            if (reader.ValueTextEquals(member.Key.EncodedUtf8Bytes))
                return member;
        return null;
    }

    /// <summary>Searches the whole object for the type name. Only subtypes of the declared record are accepted.</summary>
    static Type FindSubtype(Utf8JsonReader ahead, Type declaredType)
    {
        while (ahead.Read() && ahead.TokenType == JsonTokenType.PropertyName)
        {
            var isType = ahead.ValueTextEquals(TypeKey);
            ahead.Read();
            if (isType)
            {
                // The part after the comma is ignored: "A.B, C" gives "A.B", which is looked up in
                // the assembly of the declared type.
                var name = ahead.GetString()?.Split(',')[0];
                return !string.IsNullOrEmpty(name) && declaredType.Assembly.GetType(name) is { } type && type.IsAssignableTo(declaredType)
                    ? type
                    : throw new JsonException($"\"{name}\" is no {declaredType.Name}.");
            }
            // Steps over nested objects, so that a type name inside one of them is not taken for
            // this record's.
            ahead.Skip();
        }
        return declaredType;
    }

    static void Expect(ref Utf8JsonReader reader, JsonTokenType token)
    {
        // Without this check, a list in place of a map would end the loop at once and pass as an
        // empty map.
        if (reader.TokenType != token) throw new JsonException($"{token} was expected at byte {reader.TokenStartIndex}, not {reader.TokenType}.");
    }

    /// <summary>
    /// The last type argument: int for both List&lt;int&gt; and Dictionary&lt;string, int&gt;. A
    /// class that merely derives from List&lt;int&gt; has no argument of its own and fails here.
    /// </summary>
    static Type ElementOf(Type collection) => collection.GetGenericArguments()[^1];

    /// <summary>
    /// JsonIgnore is respected on properties only; public fields are all included, inherited ones
    /// too.
    /// </summary>
    static Member[] MembersOf(Type record) => s_members.GetOrAdd(record, static type =>
    [
        .. from field in type.GetFields(BindingFlags.Instance | BindingFlags.Public)
           select new Member(KeyOf(field), field.FieldType, field, null),
        .. from property in type.GetProperties(BindingFlags.Instance | BindingFlags.Public)
           where property.GetCustomAttribute<JsonIgnoreAttribute>() is null
           select new Member(KeyOf(property), property.PropertyType, null, property),
    ]);

    /// <summary>
    /// The name in the attribute replaces the member's in both directions. After a change of
    /// either, values saved under the old key are skipped.
    /// </summary>
    static JsonEncodedText KeyOf(MemberInfo member) =>
        JsonEncodedText.Encode(member.GetCustomAttribute<JsonPropertyNameAttribute>()?.Name ?? member.Name);

    /// <summary>A field, or a property that is written but not read.</summary>
    sealed record Member(JsonEncodedText Key, Type Type, FieldInfo? Field, PropertyInfo? Property)
    {
        public object? Get(object record) => Field is null ? Property!.GetValue(record) : Field.GetValue(record);
    }
}
