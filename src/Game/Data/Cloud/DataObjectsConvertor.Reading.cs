/*
 * Turns maps from the cloud back into typed objects. CreateObjectFromFirestoreData picks a reader
 * by the stored value and the declared type, and the readers call it again for nested values. A
 * record is first created by ConvertFirestoreDataToObject and then filled field by field. Errors
 * that IsMisfit accepts are logged and cost one field, one dictionary entry or one map of numbers;
 * other errors mostly travel up to the caller. No state is kept between calls, and the path serves
 * the messages alone.
 */
using System.Collections;
using System.Globalization;

namespace Fenholt.Data;

public static partial class DataObjectsConvertor
{
    /// <param name="dataType">The declared type. The settings may choose a subtype of it.</param>
    /// <param name="path">The path in the document, for log messages.</param>
    public static object? CreateObjectFromFirestoreData(object? firestoreData, Type dataType, ParseSettings parseSettings, string path)
    {
        // A stored null gives a value type whatever CreateInstance returns. The mark's
        // DefaultValue plays no part here, because ValueOfMissingKey reads it just for keys that
        // are absent.
        if (firestoreData is null) return dataType.IsValueType ? CreateInstance(dataType) : null;
        if (firestoreData is IDictionary map) return ReadMap(map as FieldMap ?? WithTextKeys(map), dataType, parseSettings, path);
        if (dataType.IsArray) return ReadArray(AsList(firestoreData, path), dataType.GetElementType()!, parseSettings, path);
        if (IsList(dataType)) return ReadList(AsList(firestoreData, path), dataType, parseSettings, path);
        if (firestoreData is Timestamp time && dataType == typeof(SavableTimestamp)) return SavableTimestamp.FromDateTime(time.ToDateTime());
        // The value goes back as it was stored, so a long is still a long even if an int is
        // declared. FillObjectFieldsWithFirestoreData and ReadElement convert it afterwards with
        // ChangeType.
        return firestoreData;
    }

    public static object ConvertFirestoreDataToObject(Type dataType, FieldMap firestoreDictionaryData, ParseSettings parseSettings, string path)
    {
        // The chosen type, not the declared one, is created and supplies the marked fields, so the
        // fields of a subtype are read as well.
        var type = parseSettings.getCorrectTypeForObject(firestoreDictionaryData, dataType);
        var target = CreateInstance(type);
        FillObjectFieldsWithFirestoreData(target, firestoreDictionaryData, type, parseSettings, path);
        return target;
    }

    public static void FillObjectFieldsWithFirestoreData(
        object fillingObject, FieldMap firestoreDictionaryData, Type dataType, ParseSettings parseSettings, string path)
    {
        if (fillingObject is IDictionary dictionary && dataType.GetGenericArguments() is [var keyType, var valueType] && keyType == typeof(string))
            FillDictionary(dictionary, firestoreDictionaryData, valueType, parseSettings, path);
        foreach (var marked in GetMarkedFields(dataType, FieldVisibility.ReadFromFirestoreData))
        {
            var field = marked.Field;
            // The try covers a single field. After a misfit that field keeps what it had when the
            // object was created, and the loop goes on.
            try
            {
                var value = firestoreDictionaryData.TryGetValue(marked.Key, out var stored)
                    ? CreateObjectFromFirestoreData(stored, field.FieldType, parseSettings, $"{path}/{field.Name}")
                    : ValueOfMissingKey(marked, path);
                field.SetValue(fillingObject, field.FieldType.IsEnum ? ReadEnum(value, marked, dataType, path) : ChangeType(value, field.FieldType));
            }
            catch (Exception error) when (IsMisfit(error))
            {
                Log.Error($"DataType:{dataType.Name} at path \"{path}\" Field: {field.Name} with type {field.FieldType.Name} ; ParseError: {error.Message};");
            }
        }
    }

    static object? ReadMap(FieldMap map, Type kind, ParseSettings settings, string path)
    {
        if (IsList(kind))
            return TryGetListFromIteratedListData(kind, map, out var list, settings, path) ? list : throw NoList(map, path);
        // Maps of numbers must branch off before the general path, where FillDictionary would add
        // the numbers as text. The result is an OrderedDictionary, so the declared type of the
        // field has to accept one.
        if (kind.IsAssignableTo(typeof(IDictionary<string, int>))) return ParseDictOfPrimitives<int>(map);
        if (kind.IsAssignableTo(typeof(IDictionary<string, float>))) return ParseDictOfPrimitives<float>(map);
        if (kind.IsAssignableTo(typeof(IDictionary<string, double>))) return ParseDictOfPrimitives<double>(map);
        return ConvertFirestoreDataToObject(kind, map, settings, path);
    }

    /// <summary>Reads a list that is stored as a map, in the order of the map.</summary>
    static bool TryGetListFromIteratedListData(Type expectedListType, FieldMap iteratedListData, out IList? result, ParseSettings parseSettings, string path)
    {
        result = null;
        if (!TryGetFirstGenericType(expectedListType, out var elementType)) return false;
        if (!IsTypeContainDataObjectCounterAttribute(elementType, out var counter)) return false;
        var names = new IteratedNameConvertor(counter!.Prefix);
        result = (IList)Activator.CreateInstance(expectedListType)!;
        foreach (var (name, data) in iteratedListData)
        {
            // This line and the next are outside the try, so a key without a usable number ends
            // the whole list, not just one element.
            var id = names.ConvertNameToId(name);
            var element = CreateObjectFromFirestoreData(data, elementType, parseSettings, path);
            try
            {
                // The element takes its number from the key, replacing any number read from its
                // data. SetValue throws on a null element, which is then logged and left out.
                counter.Field.SetValue(element, id);
                result.Add(element);
            }
            catch (Exception error) { Log.Info(error.Message); }
        }
        return true;
    }

    static IList ReadList(IList data, Type kind, ParseSettings settings, string path)
    {
        var list = (IList)Activator.CreateInstance(kind)!;
        var elementType = kind.IsGenericType ? kind.GetGenericArguments()[0] : typeof(object);
        // A null element is dropped and later ones move up: the texts "a", null, "b" give a list
        // of two. A null in a list of int becomes a value in ReadElement and keeps its place.
        for (var i = 0; i < data.Count; i++)
            if (ReadElement(data[i], elementType, settings, $"{path}/{i}") is { } element)
                list.Add(element);
        return list;
    }

    static Array ReadArray(IList data, Type elementType, ParseSettings settings, string path)
    {
        var array = Array.CreateInstance(elementType, data.Count);
        // Unlike in ReadList, each element keeps its index: "a", null, "b" gives an array of three
        // with null in the middle.
        for (var i = 0; i < data.Count; i++) array.SetValue(ReadElement(data[i], elementType, settings, $"{path}/{i}"), i);
        return array;
    }

    static object? ReadElement(object? data, Type elementType, ParseSettings settings, string path) =>
        CreateObjectFromFirestoreData(data, elementType, settings, path) is { } value ? ChangeType(value, elementType) : null;

    static void FillDictionary(IDictionary dictionary, FieldMap data, Type valueType, ParseSettings settings, string path)
    {
        foreach (var (key, stored) in data)
        {
            // An entry whose value is null is left out, so its key is absent from the dictionary.
            if (CreateObjectFromFirestoreData(stored, valueType, settings, $"{path}/{key}") is not { } value) continue;
            // A number or boolean is added as text, so 5 becomes "5" in a dictionary of strings.
            // Add also throws if the dictionary already has the key.
            try { dictionary.Add(key, value.GetType().IsPrimitive ? ToText(value) : value); }
            catch (Exception error) when (IsMisfit(error))
            {
                Log.Error($"Object: {key}({dictionary.GetType().Name}) at path \"{path}\" Fill error: {error.Message}");
            }
        }
    }

    /// <summary>Returns null if any of the values is not a number.</summary>
    static OrderedDictionary<string, T>? ParseDictOfPrimitives<T>(FieldMap firestoreData)
    {
        try
        {
            var numbers = new OrderedDictionary<string, T>(firestoreData.Count);
            // One bad value loses the whole map. A null counts as bad too, since
            // Convert.ChangeType cannot make a number of it. The null returned below then replaces
            // the dictionary that the field had.
            foreach (var (key, value) in firestoreData) numbers.Add(key, (T)ChangeType(value, typeof(T))!);
            return numbers;
        }
        catch (Exception error) when (IsMisfit(error))
        {
            Log.Error($"Parsing dict of primitives failed with error:\n {error.Message}\n{error.StackTrace}");
            return null;
        }
    }

    static object? ValueOfMissingKey(MarkedField marked, string path)
    {
        if (marked.Mark.DefaultValue is { } given) return given;
        try { return CreateDefaultValue(marked.Field.FieldType); }
        catch (Exception error)
        {
            Log.Error($"CreateDefaultValue for field \"{marked.Field.Name}\" at path{path} failed: {error.Message} \n\n {marked.Field.FieldType}");
            return null;
        }
    }

    static object ReadEnum(object? value, MarkedField marked, Type owner, string path)
    {
        var kind = marked.Field.FieldType;
        // The writer stores the member's name, but text with a number parses too: a stored 2 gives
        // the member with the value 2, even if none is defined. An unknown name gets
        // CreateInstance's value, not the mark's DefaultValue.
        if (Enum.TryParse(kind, ToText(value), out var member)) return member;
        Log.Info($"Enum:{owner.Name} at path \"{path}\" Field: {marked.Field.Name} with type {kind.Name}; Parsing failed, placing default value;");
        return CreateInstance(kind);
    }

    /// <summary>Converts between numbers, booleans and texts. A double is rounded to a whole number.</summary>
    static object? ChangeType(object? value, Type kind)
    {
        // A number that is too large must not become zero.
        if (value is long whole && kind == typeof(int)) return (int)Math.Clamp(whole, int.MinValue, int.MaxValue);
        // Halves are rounded to the even neighbour: 2.5 becomes 2 and 3.5 becomes 4. A double
        // outside the range of int throws, whereas the long 3000000000 was clamped to 2147483647
        // above.
        return IsPlain(kind) && (kind.IsPrimitive || value is not null) ? Convert.ChangeType(value, kind, CultureInfo.InvariantCulture) : value;
    }

    static string? ToText(object? value) => Convert.ToString(value, CultureInfo.InvariantCulture);

    static FieldMap WithTextKeys(IDictionary map)
    {
        var fields = new FieldMap(map.Count);
        // Keys that differ only in type collide as text, such as 1 and "1", and the second Add
        // throws.
        foreach (DictionaryEntry entry in map) fields.Add(ToText(entry.Key)!, entry.Value);
        return fields;
    }

    static IList AsList(object data, string path) => data as IList ?? throw NoList(data, path);

    static FormatException NoList(object data, string path) => new($"A list is expected at \"{path}\", not a {data.GetType().Name}.");
}
