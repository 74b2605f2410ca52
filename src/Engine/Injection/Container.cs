using System.Collections;
using System.Numerics;
using Autofac;

namespace Fenholt.Engine;

/// <summary>Provides services to the whole program, to a scene or to a part of one. What it lacks comes from its parent.</summary>
public sealed class Container : IDisposable
{
    readonly ILifetimeScope _scope;
    readonly Bindings _bindings;
    readonly Container? _parent;

    internal Container(World world, Action<Bindings> install)
    {
        World = world;
        var builder = new ContainerBuilder();
        builder.RegisterInstance(world).ExternallyOwned();
        _bindings = Install(builder, install);
        _scope = builder.Build();
    }

    Container(Container parent, Scene? scene, Action<Bindings> install)
    {
        _parent = parent;
        World = parent.World;
        Scene = scene;
        Bindings? bindings = null;
        _scope = parent._scope.BeginLifetimeScope(builder => bindings = Install(builder, install));
        _bindings = bindings!;
    }

    public World World { get; }
    public Scene? Scene { get; }

    public Container Open(Scene? scene, Action<Bindings> install) => new(this, scene, install);

    public T Resolve<T>() where T : class => (T)Resolve(typeof(T), receiver: null, optional: false)!;
    public T? TryResolve<T>() where T : class => (T?)Resolve(typeof(T), receiver: null, optional: true);

    /// <summary>Fills the members marked with <see cref="InjectAttribute"/>. A component is only filled once.</summary>
    public void Inject(object target)
    {
        if (target is Component component)
        {
            if (component.IsInjected) return;
            component.IsInjected = true;
        }
        try { InjectionPlan.Of(target.GetType()).Carry(target, (type, optional) => Resolve(type, target.GetType(), optional)); }
        catch (Exception error) when (target is Component) { Log.Exception(error, target); }
    }

    /// <summary>Adds a copy of the template to the scene. Its components get their services before they run.</summary>
    public SceneObject Create(Template template, Vector3 position = default, Quaternion? rotation = null, Transform? parent = null) =>
        (Scene ?? World.Scenes.Active).Create(template, position, rotation, parent);

    public void Dispose() => _scope.Dispose();

    /// <summary>At the end of the program: disposes this container first, then its parents, whose services it may still use.</summary>
    internal void DisposeWithParents()
    {
        for (var at = this; at is not null; at = at._parent) at.Dispose();
    }

    /// <summary>Creates the eager services. Called once the container can be found, because these services request others.</summary>
    internal void MakeEager()
    {
        foreach (var binding in _bindings.Eager)
            if (binding.Resolve(_scope) is Component service)
                Inject(service);
    }

    object? Resolve(Type type, Type? receiver, bool optional)
    {
        object? found;
        if (type == typeof(Container)) found = this;
        else if (receiver is not null && IsServedAlone(receiver) && !IsList(type) && _scope.TryResolveKeyed(receiver, type, out var own)) found = own;
        else if (optional) found = _scope.ResolveOptional(type);
        else found = _scope.Resolve(type);
        // The caller may use a service at once, so the service gets its own dependencies first.
        // While the container of a scene is still being opened, this container provides them.
        if (found is Component { IsInjected: false, Object.Scene: { } scene } service) (scene.IsActivated ? service.Object.Container : this).Inject(service);
        return found;
    }

    /// <summary>Few classes have their own bindings. This check is much faster than a failed lookup for each service.</summary>
    bool IsServedAlone(Type receiver) => _bindings.Receivers.Contains(receiver) || _parent?.IsServedAlone(receiver) == true;

    static bool IsList(Type type) => type.IsGenericType && type.IsAssignableTo(typeof(IEnumerable));

    Bindings Install(ContainerBuilder builder, Action<Bindings> install)
    {
        var bindings = new Bindings();
        install(bindings);
        bindings.Register(builder);
        // Objects that the container creates have marked members too.
        builder.ComponentRegistryBuilder.Registered += (_, registered) =>
            registered.ComponentRegistration.PipelineBuilding += (_, pipeline) =>
                pipeline.Use(Autofac.Core.Resolving.Pipeline.PipelinePhase.Activation, (context, next) =>
                {
                    next(context);
                    if (context.NewInstanceActivated && context.Instance is not Component and not null) Inject(context.Instance);
                });
        return bindings;
    }
}
