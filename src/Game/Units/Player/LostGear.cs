namespace Fenholt.Units;

/// <summary>
/// One part of what the hero wears, which flies off when he falls. It flies in real time, for his death stops the game's.
/// </summary>
public sealed class LostGear : Component
{
    /// <summary>Wears the same as he does.</summary>
    public required Rig figure;
    public required string part;
    public required Body body;

    /// <summary>Where it comes to lie, from his feet.</summary>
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
