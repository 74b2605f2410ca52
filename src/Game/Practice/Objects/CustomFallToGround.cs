namespace Fenholt.Practice;

/// <summary>Tosses a body up once. It stays where it comes down.</summary>
public sealed class CustomFallToGround : Component
{
    const float GroundLevel = -3;
    const float AboveStart = 1;

    public float upForce;

    /// <summary>Makes it stop near its starting height instead of on the ground.</summary>
    public bool fallOnTransform;

    Body _rb = null!;
    Vector3 _initialPos;

    protected override void OnCreated()
    {
        _rb = Require<Body>();
        _initialPos = Position;
        _rb.AddImpulse(new Vector3(0, upForce, 0));
    }

    protected override void OnPhysicsStep()
    {
        var isBack = fallOnTransform && _rb.Velocity.Y < 0 && Position.Y < _initialPos.Y + AboveStart;
        if (Position.Y >= GroundLevel && !isBack) return;
        _rb.Velocity = Vector3.Zero;
        _rb.IsKinematic = true;
    }

    protected override void OnDestroyed() => _rb.Velocity = Vector3.Zero;
}
