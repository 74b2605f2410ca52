namespace Fenholt.Engine;

/// <summary>Marks a method, field or property that the container fills, private ones included.</summary>
[AttributeUsage(AttributeTargets.Method | AttributeTargets.Field | AttributeTargets.Property)]
public sealed class InjectAttribute : Attribute
{
    /// <summary>If nothing is bound, the member stays empty instead of failing.</summary>
    public bool Optional { get; init; }
}
