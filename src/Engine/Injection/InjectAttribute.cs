namespace Fenholt.Engine;

/// <summary>Marks a method, field, property or constructor that the container fills, private ones included.</summary>
[AttributeUsage(AttributeTargets.Method | AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Constructor)]
public sealed class InjectAttribute : Attribute
{
    /// <summary>What is not bound stays empty instead of failing.</summary>
    public bool Optional { get; init; }
}
