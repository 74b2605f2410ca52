namespace Fenholt.Story;

/// <param name="ApearEnabledState">Whether it works on the copy.</param>
public readonly record struct AditionalComponent(Component Component, bool ApearEnabledState);

/// <summary>Makes look-alikes of somebody that are nothing but looks.</summary>
public sealed class TransformDuplicator : Component
{
    /// <summary>Negative: as often as it is asked.</summary>
    public int _duplicationTimes = 1;
    public int _numberOfCopiesAtOneTime = 1;
    public required TransformProvider _donorProvider;

    /// <summary>None: they stand by themselves.</summary>
    public Transform? _copiesParent;
    public DonorTransformApplySettings _donorTransformApplySettings;

    /// <summary>Moved to the first copy.</summary>
    public AditionalComponent[] _aditionalComponents = [];
    public required ComponentsToTypeCoverter _maskTypesProvider;

    /// <summary>Only what the mask names stays; otherwise only that goes.</summary>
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
        // Before it wakes: nobody is to meet a second one of his kind.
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
            // Whoever listened to his steps and blows may be gone.
            else if (component is Animator animator) animator.Events.Clear();
    }
}
