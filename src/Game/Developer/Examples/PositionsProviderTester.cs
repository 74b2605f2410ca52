namespace Fenholt.Developer;

/// <summary>Scatters objects over free ground whenever it is enabled.</summary>
public sealed class PositionsProviderTester : Component
{
    public required ObjectsInstantiator _objectsInstantiator;
    public required PositionsProvider _positionsProvider;

    /// <summary>The objects of these providers must have been created from templates.</summary>
    public List<SegmentProvider> _newObjects = [];
    public List<SegmentProvider> _objstacles = [];

    List<SceneObject> _copies = [];

    protected override void OnEnabled()
    {
        foreach (var copy in _copies) copy.Destroy();
        var places = _positionsProvider.CalculatePositions(_newObjects, _objstacles);
        _copies = _objectsInstantiator.InstantiateObjects(_newObjects.ConvertAll(static thing => thing.Object.Template!), places, parent: null);
    }

    [ButtonMethod("Scatter the objects again")]
    void Again() => (Enabled, Enabled) = (false, true);
}
