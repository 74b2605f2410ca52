namespace Fenholt.Story;

/// <summary>Names kinds of components by a sample of each. The samples are gone after the first look.</summary>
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
