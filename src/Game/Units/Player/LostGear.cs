namespace Fenholt.Units;

/// <summary>One part of the hero's equipment that flies off when he dies. It moves in real time, because his death stops game time.</summary>
public sealed class LostGear : Component
{
    /// <summary>Wears the same as the hero, but shows only this part.</summary>
    public required Rig figure;
    public required string part;
    public required Body body;

    /// <summary>The height at which it lands, relative to his feet.</summary>
    public float ground = 0.4f;

    Vector3 _place;

    protected override void OnCreated() => _place = Transform.LocalPosition;

    protected override void OnEnabled()
    {
        (Transform.LocalPosition, Transform.LocalAngle) = (_place, 0);
        (body.Velocity, body.Spin) = (Vector3.Zero, 0);
    }

    protected override void OnFirstRun()
    {
        foreach (var other in figure.Parts)
            if (other.Name != part)
                other.Visible = false;
    }

    protected override void OnFrame()
    {
        if (body.Velocity.Y <= 0 && Transform.LocalPosition.Y <= ground) return;
        var seconds = World.Time.UnscaledDelta;
        body.Velocity += PhysicsWorld.Gravity * seconds;
        Transform.LocalPosition += body.Velocity * seconds;
        Transform.LocalAngle += body.Spin * seconds;
    }
}
