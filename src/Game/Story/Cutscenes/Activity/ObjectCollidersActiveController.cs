namespace Fenholt.Story;

/// <summary>Without it nothing touches its object.</summary>
public sealed class ObjectCollidersActiveController : ActiveController
{
    List<Collider> _colliders = [];

    protected override void OnCreation() => _colliders = Object.GetAllBelow<Collider>();

    protected internal override void SetControlsActiveState(bool activeState)
    {
        foreach (var collider in _colliders) collider.Enabled = activeState;
    }
}
