using System.Collections.Concurrent;
using System.Reflection;

namespace Fenholt.Engine;

/// <summary>Sets the order of components that have their first run in the same frame. Lower numbers run earlier; the default is 0.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RunOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}

/// <summary>The components to call in a frame, in the order of joining, and what has to be destroyed at its end.</summary>
sealed class ObjectRegister
{
    readonly CallList _frame = new(component => ref component.FrameSlot);
    readonly CallList _late = new(component => ref component.LateSlot);
    readonly CallList _physics = new(component => ref component.PhysicsSlot);
    readonly List<Component> _newcomers = [];
    readonly List<Component> _running = [];
    readonly List<object> _graves = [];

    public void AwaitFirstRun(Component component) => _newcomers.Add(component);

    public void RunNewcomers()
    {
        while (_newcomers.Count > 0)
        {
            _running.AddRange(_newcomers);
            _newcomers.Clear();
            if (_running.Exists(component => component.Kind.RunOrder != 0))
            {
                var ordered = _running.OrderBy(component => component.Kind.RunOrder).ToArray();
                _running.Clear();
                _running.AddRange(ordered);
            }
            foreach (var component in _running) component.RunFirst();
            _running.Clear();
        }
    }

    public void JoinFrame(Component component)
    {
        var kind = component.Kind;
        if (kind.Frame) _frame.Add(component);
        if (kind.Late) _late.Add(component);
        if (kind.Physics) _physics.Add(component);
    }

    public void LeaveFrame(Component component)
    {
        _frame.Remove(component);
        _late.Remove(component);
        _physics.Remove(component);
    }

    public void RunFrame() => _frame.Call(static component => component.RunFrame());
    public void RunLateFrame() => _late.Call(static component => component.RunLateFrame());
    public void RunPhysicsStep() => _physics.Call(static component => component.RunPhysicsStep());

    public void Bury(SceneObject gone) => _graves.Add(gone);
    public void Bury(Component gone) => _graves.Add(gone);

    public void BuryNow(SceneObject gone)
    {
        if (_graves.Remove(gone)) gone.Bury();
    }

    public void CarryOutDestructions()
    {
        for (var i = 0; i < _graves.Count; i++)
        {
            if (_graves[i] is SceneObject target) target.Bury();
            else ((Component)_graves[i]).Bury();
        }
        _graves.Clear();
    }
}

/// <summary>What the frame loop needs to know about a component's class.</summary>
sealed class ComponentKind
{
    static readonly ConcurrentDictionary<Type, ComponentKind> s_known = new();

    static readonly Lock s_counting = new();

    ComponentKind(Type type)
    {
        Type = type;
        Frame = Overrides(type, "OnFrame");
        Late = Overrides(type, "OnLateFrame");
        Physics = Overrides(type, "OnPhysicsStep");
        TriggerStay = Overrides(type, "OnTriggerStay");
        RunOrder = type.GetCustomAttribute<RunOrderAttribute>()?.Order ?? 0;
        lock (s_counting)
        {
            Number = All.Length;
            All = [.. All, this];
        }
    }

    /// <summary>Indexed by <see cref="Number"/>. Two threads may create the same kind twice.</summary>
    public static volatile ComponentKind[] All = [];

    public Type Type { get; }

    public int Number { get; }

    /// <summary>One of 64 bits, each of which may belong to several kinds.</summary>
    public ulong Mark => 1ul << Number;

    public bool Frame { get; }
    public bool Late { get; }
    public bool Physics { get; }
    public bool TriggerStay { get; }
    public int RunOrder { get; }

    public static ComponentKind Of(Type type) => s_known.GetOrAdd(type, static type => new ComponentKind(type));

    static bool Overrides(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);
}
