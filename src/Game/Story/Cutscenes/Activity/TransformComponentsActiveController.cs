/*
 * Switches components of the provided object by their type. OnCreation fixes the target and the
 * types, while the components are searched anew at each switch.
 */
namespace Fenholt.Story;

/// <summary>While it is disabled, some components of another object are disabled too.</summary>
public sealed class TransformComponentsActiveController : ActiveController
{
    public required TransformProvider _transformProvider;
    public required ComponentsToTypeCoverter _controlledTypes;

    Transform _targetTransform = null!;
    List<Type> _types = [];

    protected override void OnCreation() => (_types, _targetTransform) = (_controlledTypes.GetComponentsTypes(), _transformProvider.GetTransform()!);

    protected internal override void SetControlsActiveState(bool activeState)
    {
        var components = _targetTransform.Object.GetAllBelow<Component>();
        // Find yields the first match for a type, so further components of that type keep their
        // state.
        foreach (var type in _types) ComponentActiveUtility.TrySetComponentEnabled(components.Find(type.IsInstanceOfType), activeState);
    }
}
