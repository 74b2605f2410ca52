using System.Reflection;

namespace Fenholt.Data;

/// <summary>
/// Sends a record's field to the cloud document, under the field's own name unless another key is given.
/// Fields without it stay in the local save.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CloudKeyAttribute(string? key = null) : Attribute
{
    /// <returns>The field's key in the cloud document, or null for a local field.</returns>
    public static string? Of(FieldInfo field) =>
        field.GetCustomAttribute<CloudKeyAttribute>() is { } mark ? mark.Key ?? field.Name : null;

    string? Key { get; } = key;
}
