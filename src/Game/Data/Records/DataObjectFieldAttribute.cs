using System.Reflection;

namespace Fenholt.Data;

/// <summary>
/// Sends a record's field to the cloud document, under the field's own name unless another key is given.
/// Fields without this attribute stay in the local save.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DataObjectFieldAttribute(string? key = null) : Attribute
{
    public const FieldVisibility DEFAULT_FIELD_VISIBILITY = FieldVisibility.ReadFromFirestoreData | FieldVisibility.WriteToFirestoreData;

    public FieldVisibility FieldVisibility { get; init; } = DEFAULT_FIELD_VISIBILITY;

    /// <summary>The value if the document lacks the key. Null: the empty value of the field's type.</summary>
    public object? DefaultValue { get; init; }

    /// <returns>The field's key in the cloud document, or null for a local field.</returns>
    public static string? Of(FieldInfo field) => field.GetCustomAttribute<DataObjectFieldAttribute>()?.FirestoreFieldName(field);

    internal string FirestoreFieldName(FieldInfo field) => key ?? field.Name;
}
