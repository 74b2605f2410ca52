/*
 * Searches below the parent for a component of a marker type and keeps its transform until the
 * target or the parent is no longer alive; then both are looked up again. It does not return null,
 * but throws when the parent or a marker is missing.
 */
namespace Fenholt.Story;

/// <summary>Finds the first child of an object that has one of the wanted components, for example the figure of a character.</summary>
public sealed class ChildWithComponentTransformProvider : TransformProvider
{
    public required ComponentsToTypeCoverter _markerComponents;
    public required TransformProvider _parentProvider;

    Transform? _target, _parent;

    public override Transform? GetTransform()
    {
        if (_target.Alive() && _parent.Alive()) return _target;
        var markers = _markerComponents.GetComponentsTypes();
        _parent = _parentProvider.GetTransform() ?? throw new InvalidOperationException("Parent Transform should not be null!");
        var components = _parent.Object.GetAllBelow<Component>(includeInactive: true);
        // The order of the marker types decides: the first type with a match wins, even if a later
        // type matches an earlier component.
        return _target = markers.Select(marker => components.Find(marker.IsInstanceOfType)).FirstOrDefault(static found => found is not null)?.Transform
            ?? throw new InvalidOperationException(
                $"Parent Transform {_parent.Object.Name} does not contain any marker component " +
                $"({string.Join(", ", markers.Select(static marker => marker.FullName))})!");
    }
}
