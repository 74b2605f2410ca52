using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Fenholt.Data;

/// <summary>
/// Converts records to fields of a cloud document and back. Attributes on the records' fields decide which are included
/// and under which key.
/// </summary>
public static partial class DataObjectsConvertor
{
    static readonly ConcurrentDictionary<Type, MarkedField[]> s_marked = new();
    static readonly ConcurrentDictionary<Type, Counter?> s_counters = new();

    internal readonly record struct MarkedField(FieldInfo Field, DataObjectFieldAttribute Mark, string Key);

    internal sealed record Counter(FieldInfo Field, string Prefix);

    /// <summary>The fields of a type that are included in this direction.</summary>
    internal static IEnumerable<MarkedField> GetMarkedFields(Type dataType, FieldVisibility visibilityFilter)
    {
        foreach (var field in s_marked.GetOrAdd(dataType, FindMarkedFields))
            if ((field.Mark.FieldVisibility & visibilityFilter) != 0)
                yield return field;
    }

    /// <summary>Creates an object with empty fields, without running its constructor.</summary>
    public static object CreateInstance(Type type) =>
        IsDictionary(type) ? Activator.CreateInstance(type)! : RuntimeHelpers.GetUninitializedObject(type);

    /// <summary>The value for a key that a document lacks: an empty collection or text, zero, or a record of such values.</summary>
    public static object CreateDefaultValue(Type objectType)
    {
        if (objectType == typeof(string)) return "";
        if (IsDictionary(objectType) || IsList(objectType)) return Activator.CreateInstance(objectType)!;
        var value = CreateInstance(objectType);
        if (objectType.IsValueType) return value;
        foreach (var field in FieldsOf(objectType))
            field.SetValue(value, DefaultFromMark(field, objectType) ?? CreateDefaultValue(field.FieldType));
        return value;
    }

    /// <summary>False for types that a cloud document stores as a single value.</summary>
    public static bool isCustomClass(Type? elementType) =>
        elementType is null || !(IsPlain(elementType) || elementType == typeof(Timestamp) || elementType == typeof(SavableTimestamp));

    /// <summary>Finds the field with the element's number, for lists that are stored as maps.</summary>
    internal static bool IsTypeContainDataObjectCounterAttribute(Type targetType, out Counter? counter)
    {
        counter = s_counters.GetOrAdd(targetType, FindCounter);
        return counter is not null;
    }

    static MarkedField[] FindMarkedFields(Type type) =>
    [
        .. from field in FieldsOf(type)
           let mark = field.GetCustomAttribute<DataObjectFieldAttribute>()
           where mark is not null
           select new MarkedField(field, mark, mark.FirestoreFieldName(field)),
    ];

    static Counter? FindCounter(Type type)
    {
        Counter? found = null;
        foreach (var field in FieldsOf(type))
        {
            if (field.GetCustomAttribute<DataObjectCounterAttribute>() is not { } mark) continue;
            if (found is not null)
                throw new InvalidOperationException(
                    $"You use attribute \"DataObjectCounterAttribute\" multiple times in type \"{type.Name}\". This attribute can only be used once!");
            if (field.FieldType != typeof(int))
                throw new InvalidOperationException(
                    $"You use attribute \"DataObjectCounterAttribute\" on field with type \"{field}\". " +
                    "This attribute can only be used on field with type \"Int32\"!");
            found = new Counter(field, mark.ArrayElementPrefix);
        }
        return found;
    }

    static object? DefaultFromMark(FieldInfo field, Type owner)
    {
        if (field.GetCustomAttribute<DataObjectFieldAttribute>()?.DefaultValue is not { } given) return null;
        try { return ChangeType(given, field.FieldType); }
        catch (Exception error) when (IsMisfit(error))
        {
            Log.Error(
                $"You set \"{given.GetType().Name}\" type as default value for field \"{field.Name}\" with \"{field.FieldType.Name}\" type " +
                $"in class \"{owner.Name}\". \nThese types are not convertible by default!");
            return null;
        }
    }

    static FieldInfo[] FieldsOf(Type type) => type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic);

    static bool IsPlain(Type type) => type.IsPrimitive || type == typeof(string);
    static bool IsDictionary(Type type) => type.IsAssignableTo(typeof(IDictionary));
    static bool IsList(Type type) => type.IsAssignableTo(typeof(IList)) && !type.IsArray && !IsDictionary(type);

    static bool IsMisfit(Exception error) =>
        error is InvalidCastException or FormatException or OverflowException or ArgumentException;
}
