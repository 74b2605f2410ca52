using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Fenholt.Engine;

/// <summary>
/// A piece of behaviour on a scene object. Override only the callbacks you need: the frame loop skips a component for those
/// that its class does not override.
/// </summary>
public abstract class Component
{
    bool _enabled = true;
    bool _created;
    bool _firstRunDone;

    // Positions in the call lists of the frame loop, so that leaving a list needs no search.
    internal int FrameSlot = -1, LateSlot = -1, PhysicsSlot = -1;
    internal int Routines;
    internal bool IsInjected;

    internal ComponentKind Kind => field ??= ComponentKind.Of(GetType());

    public SceneObject Object { get; private set; } = null!;
    public Transform Transform => Object.Transform;

    /// <summary>Inlined: components read it every frame.</summary>
    public World World
    {
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        get => Object.Scene?.World ?? throw Homeless;
    }

    InvalidOperationException Homeless => new($"{this} is not in a scene");

    /// <summary>The world's language, or none outside a world.</summary>
    internal Language Spoken => Object?.Scene?.World.Language ?? Language.None;

    public bool IsDestroyed { get; private set; }

    /// <summary>False during <see cref="OnCreated"/> and <see cref="OnDisabled"/>.</summary>
    public bool IsActiveAndEnabled { get; private set; }

    /// <summary>A destroyed component stays enabled until its <see cref="OnDisabled"/>, but has already left the frame loop.</summary>
    bool HasFrames => IsActiveAndEnabled && !IsDestroyed;

    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value) return;
            _enabled = value;
            if (_created && !IsDestroyed) UpdateEnabled();
        }
    }

    public Vector3 Position { get => Transform.Position; set => Transform.Position = value; }

    /// <summary>Called once, when the object is first active, even if this component is disabled.</summary>
    protected virtual void OnCreated() { }
    protected virtual void OnEnabled() { }
    protected virtual void OnDisabled() { }

    /// <summary>Called once, before the first frame in which this component is active and enabled.</summary>
    protected virtual void OnFirstRun() { }
    protected virtual void OnFrame() { }

    /// <summary>Called after <see cref="OnFrame"/> of all components and after the camera has moved.</summary>
    protected virtual void OnLateFrame() { }
    protected virtual void OnPhysicsStep() { }

    /// <summary>
    /// Called when another collider starts to overlap one on this object. Touch callbacks reach disabled components too. Every exit
    /// is reported, immediately if either side is disabled or destroyed.
    /// </summary>
    protected virtual void OnTriggerEnter(Collider other) { }
    protected virtual void OnTriggerStay(Collider other) { }
    protected virtual void OnTriggerExit(Collider other) { }
    protected virtual void OnContactEnter(Collider other) { }
    protected virtual void OnContactExit(Collider other) { }
    protected virtual void OnDestroyed() { }
    protected virtual void OnFocusChanged(bool focused) { }
    protected virtual void OnQuitting() { }

    public T? Get<T>() where T : class => Object.Get<T>();
    public bool TryGet<T>([NotNullWhen(true)] out T? component) where T : class => Object.TryGet(out component);
    public T Require<T>() where T : class => Object.Require<T>();

    /// <summary>Runs at once up to the first wait. The routine ends when this component's object becomes inactive.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps) => World.Routines.Start(steps, this);
    public void StopAllRoutines() => World.Routines.StopAll(this);

    /// <summary>Counts game time. The call stays due while this component is disabled or inactive, but not when it is destroyed.</summary>
    public DelayedCall Delay(float seconds, Action action) => World.Routines.Delay(seconds, action, this);
    public DelayedCall Repeat(float firstAfter, float interval, Action action) =>
        World.Routines.Repeat(firstAfter, interval, action, this);

    /// <summary>Removes only this component. Its object stays.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        if (Object.Scene is not { } scene)
        {
            IsDestroyed = true;
            Object.Remove(this);
            return;
        }
        LeaveWorld();
        Object.Remove(this);
        scene.World.Routines.StopAll(this);
        scene.World.Objects.Bury(this);
    }

    public override string ToString() => $"{Object?.Name}.{GetType().Name}";

    /// <summary>Called right after it was added to its object, in a scene or while one is being built.</summary>
    internal virtual void OnAttached() { }

    /// <summary>Engine components join their system here, before <see cref="OnEnabled"/>.</summary>
    internal virtual void JoinSystem(World world) { }

    /// <summary>Engine components leave their system here, immediately when they are disabled.</summary>
    internal virtual void LeaveSystem(World world) { }

    internal void Attach(SceneObject owner)
    {
        if (Object is not null) throw new InvalidOperationException($"{this} already belongs to {Object.Path}");
        Object = owner;
        OnAttached();
    }

    internal void Create()
    {
        if (_created || IsDestroyed) return;
        _created = true;
        Guard(this, static component => component.OnCreated());
    }

    internal void UpdateEnabled()
    {
        var shouldRun = _enabled && Object.ActiveInHierarchy;
        if (IsDestroyed || shouldRun == IsActiveAndEnabled) return;
        var world = World;
        IsActiveAndEnabled = shouldRun;
        if (shouldRun)
        {
            try { JoinSystem(world); }
            catch (Exception error) { Log.Exception(error, this); }
            Guard(this, static component => component.OnEnabled());
            if (!HasFrames) return;
            if (_firstRunDone) world.Objects.JoinFrame(this);
            else world.Objects.AwaitFirstRun(this);
        }
        else
        {
            world.Objects.LeaveFrame(this);
            LeaveSystem(world);
            world.Time.Release(this);
            Guard(this, static component => component.OnDisabled());
        }
    }

    internal void RunFirst()
    {
        if (_firstRunDone || !HasFrames) return;
        _firstRunDone = true;
        Guard(this, static component => component.OnFirstRun());
        if (HasFrames) World.Objects.JoinFrame(this);
    }

    /// <summary>Runs as soon as it is destroyed, so that other code no longer finds or calls it. Its last callbacks run later.</summary>
    internal void LeaveWorld()
    {
        if (IsDestroyed) return;
        IsDestroyed = true;
        if (!IsActiveAndEnabled) return;
        World.Objects.LeaveFrame(this);
        LeaveSystem(World);
        World.Time.Release(this);
    }

    internal void Bury()
    {
        if (IsActiveAndEnabled)
        {
            IsActiveAndEnabled = false;
            Guard(this, static component => component.OnDisabled());
        }
        if (!_created) return;
        _created = false;
        Guard(this, static component => component.OnDestroyed());
    }

    internal void RunFrame() => OnFrame();
    internal void RunLateFrame() => OnLateFrame();
    internal void RunPhysicsStep() => OnPhysicsStep();

    internal void TellTouch(TouchNews news, Collider other)
    {
        try
        {
            switch (news)
            {
                case TouchNews.TriggerEnter: OnTriggerEnter(other); break;
                case TouchNews.TriggerStay: OnTriggerStay(other); break;
                case TouchNews.TriggerExit: OnTriggerExit(other); break;
                case TouchNews.ContactEnter: OnContactEnter(other); break;
                case TouchNews.ContactExit: OnContactExit(other); break;
            }
        }
        catch (Exception error) { Log.Exception(error, this); }
    }

    internal void TellFocus(bool focused)
    {
        if (!_created) return;
        try { OnFocusChanged(focused); }
        catch (Exception error) { Log.Exception(error, this); }
    }

    internal void TellQuitting()
    {
        if (_created) Guard(this, static component => component.OnQuitting());
    }

    static void Guard(Component component, Action<Component> callback)
    {
        try { callback(component); }
        catch (Exception error) { Log.Exception(error, component); }
    }
}

public static class Life
{
    /// <summary>A reference may outlive its object. Test it with this, never for null alone.</summary>
    public static bool Alive([NotNullWhen(true)] this Component? component) => component is { IsDestroyed: false };
    public static bool Alive([NotNullWhen(true)] this SceneObject? target) => target is { IsDestroyed: false };
    public static bool Alive([NotNullWhen(true)] this Transform? transform) => transform is { Object.IsDestroyed: false };
}
