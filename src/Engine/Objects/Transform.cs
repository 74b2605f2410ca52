using System.Numerics;

namespace Fenholt.Engine;

/// <summary>Position, rotation and scale of a scene object, relative to its parent.</summary>
public sealed class Transform
{
    readonly List<Transform> _children = [];
    Transform? _parent;
    Vector3 _localPosition;
    Quaternion _localRotation = Quaternion.Identity;
    Vector3 _localScale = Vector3.One;
    Matrix4x4 _toWorld = Matrix4x4.Identity;
    bool _stale = true;

    internal Transform(SceneObject owner) => Object = owner;

    public SceneObject Object { get; }
    public IReadOnlyList<Transform> Children => _children;

    /// <summary>The same list, for code that iterates so often that the enumerator of an interface would be too slow.</summary>
    internal List<Transform> ChildList => _children;
    public int ChildCount => _children.Count;

    /// <summary>Changes whenever the world pose may have changed since it was last read.</summary>
    public int Revision { get; private set; }

    /// <summary>The last physics step that moved it, as <see cref="StepMotion"/> counts them.</summary>
    internal int MovedInStep { get; set; }

    public Transform? Parent
    {
        get => _parent;
        set => SetParent(value);
    }

    public Transform Root => _parent?.Root ?? this;

    public Vector3 LocalPosition
    {
        get => _localPosition;
        set
        {
            if (_localPosition == value) return;
            Object.Scene?.World.Motion.Note(this);
            _localPosition = value;
            Touch();
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            if (_localRotation == value) return;
            _localRotation = value;
            Touch();
        }
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            if (_localScale == value) return;
            _localScale = value;
            Touch();
        }
    }

    /// <summary>The rotation about the z axis in degrees, counter-clockwise on screen.</summary>
    public float LocalAngle
    {
        get => Angles.AboutZ(_localRotation);
        set => LocalRotation = Angles.TurnZ(value);
    }

    public float Angle
    {
        get => Angles.AboutZ(Rotation);
        set => Rotation = Angles.TurnZ(value);
    }

    public Matrix4x4 ToWorld
    {
        get
        {
            if (_stale) Refresh();
            return _toWorld;
        }
    }

    public Vector3 Position
    {
        get
        {
            if (_stale) Refresh();
            return _toWorld.Translation;
        }
        set => LocalPosition = _parent is null ? value : _parent.PointToLocal(value);
    }

    public Quaternion Rotation
    {
        get => _parent is null
            ? _localRotation
            : _parent.Rotation * Mirrored(_localRotation, _parent.Scale);
        set => LocalRotation = _parent is null
            ? value
            : Mirrored(Quaternion.Inverse(_parent.Rotation) * value, _parent.Scale);
    }

    /// <summary>The product of all scales up to the root. A negative value means that the axis is mirrored.</summary>
    public Vector3 Scale => _parent is null ? _localScale : _parent.Scale * _localScale;

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 PointToWorld(Vector3 local) => Vector3.Transform(local, ToWorld);

    public Vector3 PointToLocal(Vector3 world) =>
        Matrix4x4.Invert(ToWorld, out var toLocal) ? Vector3.Transform(world, toLocal) : world;

    /// <summary>Moves the object below another one, or to the root of its scene if that is null. Destroyed objects do not move.</summary>
    public void SetParent(Transform? parent, bool keepWorldPose = true)
    {
        if (parent == _parent || Object.IsDestroyed) return;
        for (var above = parent; above is not null; above = above._parent)
            if (above == this)
                throw new InvalidOperationException($"{Object.Name} cannot be below itself");

        var (position, rotation, scale) = (Position, Rotation, Scale);
        Object.LeaveParent();
        _parent = parent;
        parent?._children.Add(this);
        parent?.Object.EnterMarksOf(Object);
        Touch();
        if (keepWorldPose)
        {
            Position = position;
            Rotation = rotation;
            LocalScale = parent is null ? scale : Divide(scale, parent.Scale);
        }
        Object.EnterParent(parent?.Object);
        if (Object.Scene is not { } scene) return;
        Object.Get<UIRect>()?.ChangeParent(keepWorldPose);
        scene.World.Drawing.Regroup(Object);
    }

    public int SiblingIndex
    {
        get => _parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (_parent is null) return;
            _parent._children.Remove(this);
            _parent._children.Insert(Math.Clamp(value, 0, _parent._children.Count), this);
        }
    }

    public void SetFirstSibling() => SiblingIndex = 0;
    public void SetLastSibling() => SiblingIndex = int.MaxValue;

    public Transform? Find(string name) => _children.Find(child => child.Object.Name == name);

    /// <summary>Leaves the parent's list but keeps the link, so that code that is still running reads a valid pose.</summary>
    internal void LeaveSiblings() => _parent?._children.Remove(this);

    internal void ForgetParent()
    {
        LeaveSiblings();
        _parent = null;
        Touch();
    }

    void Touch()
    {
        if (_stale) return;
        _stale = true;
        Revision++;
        foreach (var child in _children) child.Touch();
    }

    void Refresh()
    {
        var local = Matrix4x4.CreateScale(_localScale);
        if (!_localRotation.IsIdentity) local *= Matrix4x4.CreateFromQuaternion(_localRotation);
        local.Translation = _localPosition;
        _toWorld = _parent is null ? local : local * _parent.ToWorld;
        _stale = false;
    }

    static Quaternion Mirrored(Quaternion turn, Vector3 scale)
    {
        if (scale is { X: >= 0, Y: >= 0, Z: >= 0 }) return turn;
        var (x, y, z) = (MathF.Sign(scale.X), MathF.Sign(scale.Y), MathF.Sign(scale.Z));
        return new Quaternion(turn.X * y * z, turn.Y * x * z, turn.Z * x * y, turn.W);
    }

    static Vector3 Divide(Vector3 value, Vector3 by) => new(
        by.X == 0 ? 0 : value.X / by.X,
        by.Y == 0 ? 0 : value.Y / by.Y,
        by.Z == 0 ? 0 : value.Z / by.Z);
}
