/*
 * Adds a downward force in each physics step while giveForce is set, which contacts switch off and
 * on; Leap sets the gravity for its flight and returns it to 0 on landing.
 */
namespace Fenholt.Actors;

/// <summary>Pulls a body down with its own force while it touches nothing.</summary>
public sealed class CustomGravity : Component
{
    public float gravity;
    public bool giveForce = true;

    Body _rb = null!;

    protected override void OnCreated() => _rb = Require<Body>();

    protected override void OnPhysicsStep()
    {
        // Gravity 3000 with a step of 0.02 seconds gives a force of 60.
        if (giveForce && gravity != 0) _rb.AddForce(new Vector3(0, -gravity * GameTime.PhysicsStep, 0));
    }

    protected override void OnContactEnter(Collider other) => giveForce = false;
    protected override void OnContactExit(Collider other) => giveForce = true;
    protected override void OnDestroyed() => _rb.Velocity = Vector3.Zero;

    public void SetGravity(float value) => gravity = value;
}
