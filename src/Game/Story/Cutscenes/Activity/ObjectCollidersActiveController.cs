namespace Fenholt.Story;

/// <summary>While it is disabled, all colliders of its object are disabled too.</summary>
public sealed class ObjectCollidersActiveController : ActiveController
{
    List<Collider> _colliders = [];

    protected override void OnCreation() => _colliders = Object.GetAllBelow<Collider>();

    protected internal override void SetControlsActiveState(bool activeState)
    {
        foreach (var collider in _colliders) collider.Enabled = activeState;
    }
}
