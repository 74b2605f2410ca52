/*
 * Passes the stored destination to Movement on every frame, and turns the member left when
 * Movement reports that it has arrived. Both happen in the overridable hooks, so a subclass that
 * overrides them has to call the base versions.
 */
namespace Fenholt.Places;

/// <summary>Travels with the caravan, and looks towards the town where it stops.</summary>
public abstract class CaravanMember : Component
{
    public Movement Movement { get; set; } = null!;

    Vector3? _destination;

    protected override void OnEnabled() => Movement.OnReachedDestination.AddListener(Movement.RotateLeft);
    protected override void OnDisabled() => Movement.OnReachedDestination.RemoveListener(Movement.RotateLeft);

    protected override void OnFrame()
    {
        if (_destination is { } place) Movement.MoveTo(place, freezeRotation: false);
    }

    public void SetDestination(Vector3 point) => _destination = point;
}

public sealed class Caravan_Guardian : CaravanMember;
public sealed class Caravan_Donkey : CaravanMember;
