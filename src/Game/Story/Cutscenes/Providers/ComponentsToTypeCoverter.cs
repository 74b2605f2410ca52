namespace Fenholt.Story;

/// <summary>Gets component types from one sample of each. The samples are destroyed after the first use.</summary>
public sealed class ComponentsToTypeCoverter(params Component[] samples)
{
    readonly List<Component> _components = [.. samples];
    List<Type>? _maskTypes;

    public List<Type> GetComponentsTypes()
    {
        _maskTypes ??= _components.ConvertAll(static sample => sample.GetType());
        foreach (var sample in _components) if (sample.Object is not null) sample.Destroy();
        _components.Clear();
        return [.. _maskTypes];
    }
}
