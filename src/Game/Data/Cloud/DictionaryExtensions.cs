/*
 * Reads and writes single values of a cloud field map and converts them where the stored type and
 * the wanted type differ. The reading overloads end in the one with a callback, which decides what
 * a missing key gives. The setters go the other way and convert a new value to the type already
 * stored. FillFromObject stands apart: it copies float properties into a plain dictionary.
 */
using System.Globalization;
using System.Reflection;

namespace Fenholt.Data;

public static class DictionaryExtensions
{
    /// <summary>Adds all float properties of the object, with their names as keys.</summary>
    public static void FillFromObject<T>(this IDictionary<string, float> dictionary, T obj)
    {
        // Looks at the declared type T, so float properties that only a subclass adds are left
        // out. An existing key is overwritten.
        foreach (var property in typeof(T).GetProperties(BindingFlags.Instance | BindingFlags.Public))
            if (property.PropertyType == typeof(float))
                dictionary[property.Name] = (float)property.GetValue(obj)!;
    }

    /// <summary>
    /// The callback runs only if the map or the key is missing. A key that holds null gives null.
    /// </summary>
    public static object? GetFieldValueSafe(this FieldMap? data, string fieldName, Type expectedType, Func<string, object?> noFieldCallback)
    {
        if (data is null || !data.TryGetValue(fieldName, out var value)) return noFieldCallback(fieldName);
        // The check below asks only whether both types are IConvertible, so the conversion itself
        // can still throw. A stored long 5 read as int gives 5, but a long beyond the int range
        // raises OverflowException.
        if (value is null || expectedType.IsInstanceOfType(value)) return value;
        return IsConvertableTypes(value.GetType(), expectedType)
            ? Convert.ChangeType(value, expectedType, CultureInfo.InvariantCulture)
            : throw new CloudException(
                $"Dictionary field \"{fieldName}\" with type \"{value.GetType().Name}\" can't be cast to expected type \"{expectedType.Name}\".");
    }

    public static object? GetFieldValueSafe(this FieldMap? data, string fieldName, Type expectedType) =>
        data.GetFieldValueSafe(fieldName, expectedType, missing =>
        {
            Log.Info($"Dictionary does not have field named: {missing}.");
            // The default is returned but not added, so the map still lacks the key afterwards.
            return DataObjectsConvertor.CreateDefaultValue(expectedType);
        });

    public static T? GetFieldValueSafe<T>(this FieldMap? data, string fieldName) => (T?)data.GetFieldValueSafe(fieldName, typeof(T));

    public static T? GetOrCreateFieldValueSafe<T>(this FieldMap data, string fieldName, T defaultValue)
    {
        // An existing value wins over the default. The read below then converts it: a stored long
        // 7 comes back as int 7 if T is int.
        data.TryAdd(fieldName, defaultValue);
        return data.GetFieldValueSafe<T>(fieldName);
    }

    /// <summary>Replaces a value. The new one is converted to the type of the old one.</summary>
    public static void SetFieldValueSafe<T>(this FieldMap data, string fieldName, T value)
    {
        if (!data.TryGetValue(fieldName, out var stored)) throw new CloudException($"Dictionary does not have field named: {fieldName}.");
        // A null on either side is replaced without conversion. Otherwise the stored type wins:
        // setting int 7 over a long 5 stores a long 7.
        if (stored is null || value is null || stored.GetType().IsInstanceOfType(value)) data[fieldName] = value;
        else if (IsConvertableTypes(stored.GetType(), typeof(T))) data[fieldName] = Convert.ChangeType(value, stored.GetType(), CultureInfo.InvariantCulture);
        else throw new CloudException(
            $"Dictionary field \"{fieldName}\" with type \"{stored.GetType().Name}\" can't be cast to setting value type \"{typeof(T).Name}\".");
    }

    public static void SetOrCreateFieldValueSafe<T>(this FieldMap data, string fieldName, T value)
    {
        if (!data.TryAdd(fieldName, value)) data.SetFieldValueSafe(fieldName, value);
    }

    public static bool IsConvertableTypes(Type typeA, Type typeB) =>
        typeA.IsAssignableTo(typeof(IConvertible)) && typeB.IsAssignableTo(typeof(IConvertible));
}
