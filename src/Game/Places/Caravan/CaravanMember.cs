namespace Fenholt.Places;

/// <summary>Travels with the caravan, and looks towards the town where it stops.</summary>
public abstract class CaravanMember : Component
{
    public Movement movement = null!;

    Vector3? _destination;

    public Movement Movement => movement;

    protected override void OnEnabled() => movement.OnReachedDestination.AddListener(movement.RotateLeft);
    protected override void OnDisabled() => movement.OnReachedDestination.RemoveListener(movement.RotateLeft);

    protected override void OnFrame()
    {
        if (_destination is { } place) movement.MoveTo(place, freezeRotation: false);
    }

    public void SetDestination(Vector3 point) => _destination = point;
}

public sealed class Caravan_Guardian : CaravanMember;
public sealed class Caravan_Donkey : CaravanMember;
