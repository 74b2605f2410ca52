namespace Fenholt.Data;

/// <summary>
/// Marks the field that contains an element's number in its list. The cloud stores such a list as a map. Its keys are the
/// prefix and the number.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DataObjectCounterAttribute(string arrayElementPrefix) : Attribute
{
    public string ArrayElementPrefix { get; } = arrayElementPrefix;
}
