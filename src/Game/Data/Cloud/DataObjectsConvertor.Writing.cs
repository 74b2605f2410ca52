/*
 * Turns a record into the map that is uploaded. CreateFirestoreDataFromObject passes each marked
 * field to ConvertToCorrectFirestoreType, which hands collections to ConvertList or ConvertMap and
 * calls back for nested records. Null means "not uploaded" on this path, so unsupported values
 * vanish from the map instead of stopping the upload. Nested records use the WriteToFirestoreData
 * filter and cloud timestamps, whatever the outer call asked for.
 */
using System.Collections;

namespace Fenholt.Data;

public static partial class DataObjectsConvertor
{
    /// <param name="goDeeper">Whether nested records are included. Otherwise only single values and collections of them are.</param>
    /// <param name="alwaysSavableTimestamp">Whether times keep the type that records use.</param>
    public static FieldMap? CreateFirestoreDataFromObject(
        UpdatableData? dataObject, bool goDeeper, FieldVisibility visibilityFilter, bool alwaysSavableTimestamp)
    {
        if (dataObject is null) return null;
        var fields = new FieldMap();
        // A null field gets no key. When the map is read back, ValueOfMissingKey therefore
        // supplies a default, and the null does not return. Two fields with the same key make Add
        // throw, and trySendDataToServer then sends nothing.
        foreach (var (field, _, key) in GetMarkedFields(dataObject.GetType(), visibilityFilter))
            if (ConvertToCorrectFirestoreType(field.GetValue(dataObject), field.FieldType, goDeeper, alwaysSavableTimestamp) is { } value)
                fields.Add(key, value);
        return fields;
    }

    /// <returns>The value as the cloud stores it, or null if it is not uploaded.</returns>
    public static object? ConvertToCorrectFirestoreType(object? targetObject, Type targetObjectType, bool goDeeper, bool alwaysSavableTimestamp) =>
        targetObject switch
        {
            null => targetObjectType.IsValueType ? CreateInstance(targetObjectType) : null,
            string => targetObject,
            Enum member => member.ToString(),
            Timestamp time => alwaysSavableTimestamp ? SavableTimestamp.FromTimestamp(time) : time,
            SavableTimestamp time => alwaysSavableTimestamp ? time : time.ToTimestamp(),
            IDictionary map => ConvertMap(map),
            IList list => ConvertList(list, goDeeper),
            UpdatableData record when goDeeper => CreateFirestoreDataFromObject(record, true, FieldVisibility.WriteToFirestoreData, false),
            _ => targetObjectType.IsPrimitive ? targetObject : null,
        };

    static object? ConvertList(IList list, bool goDeeper)
    {
        var elementType = ElementTypeOf(list.GetType());
        // Null here makes the caller leave out the whole field, not store an empty list.
        if (!goDeeper && isCustomClass(elementType)) return null;
        return IsTypeContainDataObjectCounterAttribute(elementType, out var counter)
            ? GenerateNamedSubnodesArray(list, counter!, elementType)
            : GenerateArray(list, elementType);
    }

    /// <summary>An element that cannot be converted leaves an empty place.</summary>
    static Array GenerateArray(IList list, Type elementType)
    {
        var plain = IsPlain(elementType);
        var array = Array.CreateInstance(plain ? elementType : typeof(FieldMap), list.Count);
        for (var i = 0; i < list.Count; i++)
        {
            // Elements that are not plain must become a FieldMap. An inner list of plain values
            // becomes an array, which SetValue rejects, so its place stays null. ReadList later
            // drops such places.
            try { array.SetValue(plain ? list[i] : ConvertToCorrectFirestoreType(list[i], elementType, true, false), i); }
            catch (Exception error) { Log.Error(error.Message); }
        }
        return array;
    }

    static FieldMap GenerateNamedSubnodesArray(IList list, Counter counter, Type elementType)
    {
        var names = new IteratedNameConvertor(counter.Prefix);
        var map = new FieldMap();
        foreach (var element in list)
        {
            try
            {
                // The number becomes the key, so it must be unique in the list and the field must
                // be an int. If two elements both have 3, the second Add throws and that element
                // is logged and not uploaded.
                var name = names.ConvertIdToName((int)counter.Field.GetValue(element)!);
                map.Add(name, ConvertToCorrectFirestoreType(element, elementType, true, false));
            }
            catch (Exception error) { Log.Error(error.Message); }
        }
        return map;
    }

    static IDictionary? ConvertMap(IDictionary map)
    {
        // The runtime type itself must have two generic arguments. A plain class derived from a
        // dictionary has none and is left out without a message.
        if (map.GetType().GetGenericArguments() is not [var keyType, var valueType]) return null;
        if (keyType != typeof(string))
        {
            Log.Error(
                $"Converting field error while converting Dict<{keyType.Name},{valueType.Name}>. " +
                "Data object convertor dictionary with non string keys not supported");
            return null;
        }
        if (valueType == typeof(int)) return CastDictionary<string, int>(map);
        if (valueType == typeof(float)) return CastDictionary<string, float>(map);
        if (valueType == typeof(double)) return CastDictionary<string, double>(map);
        // Int, float and double have returned by now, so this refuses the other value types, such
        // as bool and long.
        if (valueType.IsValueType)
        {
            Log.Error($"Converting field error. Data object convertor dictionary with value type \"{valueType.Name}\" not supported");
            return null;
        }
        var fields = new FieldMap(map.Count);
        // The value's own type is passed, not valueType: for a dictionary of object, a number
        // would otherwise count as not primitive and turn into null.
        foreach (DictionaryEntry entry in map)
            fields.Add((string)entry.Key, entry.Value is null ? null : ConvertToCorrectFirestoreType(entry.Value, entry.Value.GetType(), true, false));
        return fields;
    }

    static OrderedDictionary<TKey, TValue> CastDictionary<TKey, TValue>(IDictionary dictionary) where TKey : notnull
    {
        var copy = new OrderedDictionary<TKey, TValue>(dictionary.Count);
        // The cast unboxes and needs the exact type, which ConvertMap has compared beforehand.
        foreach (DictionaryEntry entry in dictionary) copy.Add((TKey)entry.Key, (TValue)entry.Value!);
        return copy;
    }

    /// <summary>
    /// A list type that is neither generic nor an array throws. Outside the loops that catch errors
    /// per element, this ends the conversion of the whole record.
    /// </summary>
    static Type ElementTypeOf(Type listType) =>
        TryGetFirstGenericType(listType, out var elementType) ? elementType
        : listType.GetElementType() ?? throw new NotSupportedException($"Unsupported type: \"{listType.Name}\"!");

    static bool TryGetFirstGenericType(Type mainType, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out Type? genericType)
    {
        // The first argument is the element type for a list such as List<int>, but would be the
        // key type for a dictionary.
        genericType = mainType.IsGenericType ? mainType.GetGenericArguments()[0] : null;
        return genericType is not null;
    }
}
