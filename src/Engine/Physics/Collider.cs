using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// Lets its object touch others. When two colliders overlap, the components on both objects are told: by contact callbacks if
/// both are solid and their layers block each other, otherwise by trigger callbacks.
/// </summary>
public abstract class Collider : Component
{
    /// <summary>The bounds in the last physics step.</summary>
    internal Bounds Now = Bounds.Nowhere;

    /// <summary>Hardly any collider outside a crowd touches more than this capacity.</summary>
    internal readonly List<(Collider Other, Touch Touch)> Touches = new(16);

    Bounds _bounds;
    int _measuredAt = -1;

    /// <summary>A trigger detects others but never stops a body.</summary>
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

    /// <summary>False once it is disabled or destroyed, even during the exit callbacks that follow from it.</summary>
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

    /// <summary>The colliders that it touched in the last physics step.</summary>
    public IEnumerable<Collider> Touched => Touches.Select(static touch => touch.Other);

    /// <summary>The body that moves this collider.</summary>
    public Body? Body => Object.GetAbove<Body>();

    internal override void JoinSystem(World world) => UpdatePresence();
    internal override void LeaveSystem(World world) => Withdraw();

    /// <summary>Ends all touches immediately. <see cref="UpdatePresence"/> adds it again for the next step.</summary>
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

/// <summary>Collides as the axis-aligned box around it, because only the width matters on the strip.</summary>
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
