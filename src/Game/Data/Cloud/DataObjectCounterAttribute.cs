namespace Fenholt.Data;

/// <summary>
/// Marks the number of an element in its list. The cloud then keeps the list as a map, each element
/// under the prefix and its number.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DataObjectCounterAttribute(string arrayElementPrefix) : Attribute
{
    public string ArrayElementPrefix { get; } = arrayElementPrefix;
}
