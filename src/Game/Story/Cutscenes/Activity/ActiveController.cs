namespace Fenholt.Story;

/// <summary>Enables its target when it is enabled itself, and disables it likewise.</summary>
public abstract class ActiveController : Component
{
    public bool _applyActivationStateOnCreation;

    /// <summary>While this object is inactive, nothing is switched.</summary>
    public SceneObject? _ignorTransform;

    bool _isCreated;

    bool IsIngor => _ignorTransform is { ActiveInHierarchy: false };

    protected abstract void OnCreation();
    protected internal abstract void SetControlsActiveState(bool activeState);

    protected sealed override void OnCreated()
    {
        _isCreated = true;
        OnCreation();
        if (_applyActivationStateOnCreation) SetControlsActiveState(Enabled);
    }

    // The first activation, together with the scene, changes nothing.
    protected override void OnEnabled()
    {
        if (_isCreated) _isCreated = false;
        else if (!IsIngor) SetControlsActiveState(true);
    }

    protected override void OnDisabled()
    {
        if (!_isCreated && !IsIngor) SetControlsActiveState(false);
    }
}
