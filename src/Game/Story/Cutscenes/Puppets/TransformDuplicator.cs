namespace Fenholt.Story;

/// <param name="ApearEnabledState">Whether the component is enabled on the copy.</param>
public readonly record struct AditionalComponent(Component Component, bool ApearEnabledState);

/// <summary>Creates copies of an object that only have its look.</summary>
public sealed class TransformDuplicator : Component
{
    /// <summary>Negative: no limit.</summary>
    public int _duplicationTimes = 1;
    public int _numberOfCopiesAtOneTime = 1;
    public required TransformProvider _donorProvider;

    /// <summary>Null: the copies have no parent.</summary>
    public Transform? _copiesParent;
    public DonorTransformApplySettings _donorTransformApplySettings;

    /// <summary>Moved to the first copy.</summary>
    public AditionalComponent[] _aditionalComponents = [];
    public required ComponentsToTypeCoverter _maskTypesProvider;

    /// <summary>Whether only the components in the mask are kept. Otherwise only those are removed.</summary>
    public bool _maskAsWhiteList;

    int _duplicationCounter;
    List<Type> _maskTypes = [];

    protected override void OnCreated() => _maskTypes = _maskTypesProvider.GetComponentsTypes();
    protected override void OnEnabled() => Duplicate();

    public bool Duplicate()
    {
        var donor = _donorProvider.GetTransform()!;
        if (_duplicationTimes >= 0 && _duplicationCounter >= _duplicationTimes) return false;
        _duplicationCounter++;
        for (var i = 0; i < _numberOfCopiesAtOneTime; i++) Copy(donor);
        return true;
    }

    void Copy(Transform donor)
    {
        var copy = donor.Object.Template?.Build() ?? throw new InvalidOperationException($"{donor.Object.Path} was not built from a template");
        // Stripped before it starts, so that other components do not find a second one of its kind.
        if (_maskTypes.Count > 0) Strip(copy);
        if (_copiesParent is null) Object.Scene!.Add(copy);
        else _copiesParent.Object.Children.Add(copy);
        _donorTransformApplySettings.ApplyDonorTransformSettings(donor, copy.Transform, Vector3.Zero);
        foreach (var (component, works) in _aditionalComponents)
            if (component.Alive())
                ComponentActiveUtility.TrySetComponentEnabled(ComponentTransferUtility.TransferComponent(component, copy), works);
    }

    void Strip(SceneObject copy)
    {
        foreach (var component in copy.GetAllBelow<Component>(includeInactive: true))
            if (_maskTypes.Contains(component.GetType()) != _maskAsWhiteList) component.Destroy();
            // The listeners of its animation events may have been removed.
            else if (component is Animator animator) animator.Events.Clear();
    }
}
