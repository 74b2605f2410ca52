/*
 * Turns a flying arrow along its velocity until the first trigger contact, which damages an
 * IDamageable, freezes the body and informs the listeners.
 */
namespace Fenholt.Actors;

/// <summary>An arrow that damages defence structures and stops in the first object that it hits.</summary>
public class ArrowHolder : Component
{
    public readonly SceneEvent onArrowCollide = [];
    public float damage;

    public Body rigidBody { get; private set; } = null!;
    public bool hasHit { get; private set; }

    protected override void OnCreated() => rigidBody = Require<Body>();

    protected override void OnFrame()
    {
        // The hit sets the velocity to zero, so the angle is left alone from then on and the arrow
        // keeps its last direction.
        if (!hasHit) Transform.Angle = Angles.Of(rigidBody.Velocity);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.TryGet<IDamageable>(out var structure)) structure.DealDamage(damage);
        hasHit = true;
        rigidBody.IsKinematic = true;
        rigidBody.Velocity = Vector3.Zero;
        rigidBody.Spin = 0;
        rigidBody.DetectsCollisions = false;
        onArrowCollide.Invoke();
        if (Object.GetBelow<SpriteRenderer>() is { } look) look.Sprite = null;
    }
}
