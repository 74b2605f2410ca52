using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// Moves its object by velocity, spin and gravity, and keeps it out of solid colliders.
/// All colliders on the object and below it belong to the body.
/// </summary>
public sealed class Body : Component
{
    /// <summary>How deep a resting body stays in the collider below it, so that they keep touching.</summary>
    const float Sunk = 0.01f;

    /// <summary>The fraction of sliding and rolling speed that remains after each step on the ground.</summary>
    const float Grip = 0.9f;

    const float Standstill = 0.05f;

    public float Mass { get; set; } = 1;
    public Vector3 Velocity { get; set; }

    /// <summary>Degrees per second, counter-clockwise on screen.</summary>
    public float Spin { get; set; }

    public bool UseGravity { get; set; } = true;

    /// <summary>A kinematic body is moved by code alone.</summary>
    public bool IsKinematic { get; set; }

    /// <summary>If false, the body's colliders touch nothing.</summary>
    public bool DetectsCollisions
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (Object?.Scene is null) return;
            foreach (var collider in Object.GetAllBelow<Collider>()) collider.UpdatePresence();
        }
    } = true;

    internal bool IsFree => !IsKinematic && this.Alive() && IsActiveAndEnabled;

    /// <summary>A push that acts immediately.</summary>
    public void AddImpulse(Vector3 impulse) => Velocity += impulse / Mass;

    /// <summary>A push that acts for one physics step; repeat it in each step for a lasting force.</summary>
    public void AddForce(Vector3 force) => AddImpulse(force * GameTime.PhysicsStep);

    /// <summary>Adds this many radians per second to the spin of a body of mass 1.</summary>
    public void AddTorque(float torque) => Spin += torque / Mass * (180 / MathF.PI);

    internal override void JoinSystem(World world) => world.Physics.Join(this);
    internal override void LeaveSystem(World world) => world.Physics.Leave(this);

    internal void Move()
    {
        if (IsKinematic) return;
        const float step = GameTime.PhysicsStep;
        var pull = UseGravity ? PhysicsWorld.Gravity : Vector3.Zero;
        // Half of this step's acceleration counts already. That gives the exact parabola with which archers aim.
        var way = (Velocity + pull * (step / 2)) * step;
        Velocity += pull * step;
        if (way != Vector3.Zero) Transform.Position += way with { Z = 0 };
        if (Spin != 0) Transform.Rotation = Angles.TurnZ(Spin * step) * Transform.Rotation;
    }

    internal void LeaveSolid(in Bounds own, in Bounds solid)
    {
        if (!own.Overlaps(solid)) return;
        var depth = solid.MaxY - own.MinY;
        var away = Vector3.UnitY;
        Consider(own.MaxY - solid.MinY, -Vector3.UnitY);
        Consider(solid.MaxX - own.MinX, Vector3.UnitX);
        Consider(own.MaxX - solid.MinX, -Vector3.UnitX);

        if (depth > Sunk) Transform.Position += away * (depth - Sunk);
        Velocity -= away * MathF.Min(0, Vector3.Dot(Velocity, away));
        if (away.Y > 0) Settle();

        void Consider(float otherDepth, Vector3 direction)
        {
            if (otherDepth < depth) (depth, away) = (otherDepth, direction);
        }
    }

    void Settle()
    {
        Spin = MathF.Abs(Spin) < 1 ? 0 : Spin * Grip;
        Velocity = Velocity with { X = MathF.Abs(Velocity.X) < Standstill ? 0 : Velocity.X * Grip };
    }
}
