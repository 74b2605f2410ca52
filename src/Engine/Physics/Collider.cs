using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// Makes its object noticeable to others. Two colliders that overlap tell the components beside them:
/// by contact callbacks where both are solid and their layers block each other, else by trigger callbacks.
/// </summary>
public abstract class Collider : Component
{
    /// <summary>As the last physics step saw it.</summary>
    internal Bounds Now = Bounds.Nowhere;

    /// <summary>More than so many hardly ever meet outside a crowd.</summary>
    internal readonly List<(Collider Other, Touch Touch)> Touches = new(16);

    Bounds _bounds;
    int _measuredAt = -1;

    /// <summary>A trigger notices others but never stops a body.</summary>
    public bool IsTrigger
    {
        get;
        set
        {
            if (field == value) return;
            Withdraw();
            field = value;
            UpdatePresence();
        }
    }

    /// <summary>False once it is switched off or destroyed, already while the exits of that are told.</summary>
    public bool IsPresent { get; internal set; }

    public Bounds Bounds
    {
        get
        {
            if (_measuredAt == Transform.Revision) return _bounds;
            _bounds = Measure(Transform.ToWorld);
            _measuredAt = Transform.Revision;
            return _bounds;
        }
    }

    /// <summary>As the last physics step found them.</summary>
    public IEnumerable<Collider> Touched => Touches.Select(static touch => touch.Other);

    /// <summary>The body that carries this collider.</summary>
    public Body? Body => Object.GetAbove<Body>();

    internal override void JoinSystem(World world) => UpdatePresence();
    internal override void LeaveSystem(World world) => Withdraw();

    /// <summary>Leaves all it touches, inside this call; <see cref="UpdatePresence"/> brings it back for the next step.</summary>
    internal void Withdraw()
    {
        if (IsPresent) World.Physics.Leave(this);
    }

    internal void UpdatePresence()
    {
        var present = IsActiveAndEnabled && !IsDestroyed && Body is not { DetectsCollisions: false };
        if (!present) Withdraw();
        else if (!IsPresent) World.Physics.Join(this);
    }

    private protected abstract Bounds Measure(in Matrix4x4 pose);

    private protected void Reshape() => _measuredAt = -1;
}

public sealed class BoxCollider : Collider
{
    public Vector3 Center
    {
        get;
        set
        {
            field = value;
            Reshape();
        }
    }

    public Vector3 Size
    {
        get;
        set
        {
            field = value;
            Reshape();
        }
    } = Vector3.One;

    private protected override Bounds Measure(in Matrix4x4 pose) => Bounds.Of(Center, Size, pose);
}

/// <summary>Meets others as the upright box around it: along the strip only its reach counts.</summary>
public sealed class CircleCollider : Collider
{
    public Vector3 Center
    {
        get;
        set
        {
            field = value;
            Reshape();
        }
    }

    public float Radius
    {
        get;
        set
        {
            field = value;
            Reshape();
        }
    } = 0.5f;

    private protected override Bounds Measure(in Matrix4x4 pose)
    {
        var scale = MathF.Max(new Vector2(pose.M11, pose.M12).Length(), new Vector2(pose.M21, pose.M22).Length());
        return new Bounds(Vector3.Transform(Center, pose), new Vector3(2 * Radius * scale));
    }
}
