using System.Reflection;
using Autofac;
using Autofac.Builder;

namespace Fenholt.Engine;

/// <summary>Collects the services that installers register.</summary>
public sealed class Bindings
{
    readonly List<Binding> _bindings = [];

    /// <summary>Registers an existing object under its declared type.</summary>
    public Binding Bind<T>(T instance) where T : class => Add(new Binding(typeof(T), instance, _bindings.Count));

    /// <summary>Registers a class. The container creates one instance when it is first needed.</summary>
    public Binding Bind<T>() where T : class => Add(new Binding(typeof(T), null, _bindings.Count));

    internal IEnumerable<Binding> Eager => _bindings.Where(binding => binding.IsEager);

    /// <summary>The classes with bindings of their own, see <see cref="Binding.OnlyFor"/>.</summary>
    internal HashSet<Type> Receivers { get; private set; } = [];

    internal void Register(ContainerBuilder builder)
    {
        Receivers = [.. _bindings.Select(static binding => binding.Receiver).OfType<Type>()];
        foreach (var binding in _bindings) binding.Register(builder);
    }

    Binding Add(Binding binding)
    {
        _bindings.Add(binding);
        return binding;
    }
}

public sealed class Binding
{
    readonly Type _type;
    readonly object? _instance;
    readonly List<Type> _contracts = [];
    readonly int _place;

    /// <param name="place">
    /// The index in its container, used as a key. Parent containers never release a key, so all containers use the same ones.
    /// </param>
    internal Binding(Type type, object? instance, int place)
    {
        (_type, _instance, _place) = (type, instance, place);
        _contracts.Add(type);
    }

    internal bool IsEager { get; private set; }
    internal Type? Receiver { get; private set; }

    public Binding As<TContract>()
    {
        _contracts.Add(typeof(TContract));
        return this;
    }

    public Binding AsAllInterfaces()
    {
        _contracts.AddRange((_instance?.GetType() ?? _type).GetInterfaces());
        return this;
    }

    /// <summary>Creates or injects it as soon as the installers have run, in the order of binding.</summary>
    public Binding Eagerly()
    {
        IsEager = true;
        return this;
    }

    public Binding OnlyFor<TReceiver>()
    {
        Receiver = typeof(TReceiver);
        return this;
    }

    internal object Resolve(ILifetimeScope scope) => scope.ResolveKeyed(_place, _type);

    internal void Register(ContainerBuilder builder)
    {
        if (_instance is not null)
        {
            Name(builder.RegisterInstance(_instance).ExternallyOwned());
            return;
        }
        Name(builder.Register(Make).SingleInstance());
    }

    /// <summary>Uses reflection, because the library would compile a factory for each class and delay every start.</summary>
    object Make(IComponentContext scope)
    {
        var constructor = _type.GetConstructors()[0];
        var values = Array.ConvertAll(constructor.GetParameters(), parameter =>
            scope.IsRegisteredWithKey(_type, parameter.ParameterType)
                ? scope.ResolveKeyed(_type, parameter.ParameterType)
                : scope.Resolve(parameter.ParameterType));
        return constructor.Invoke(BindingFlags.DoNotWrapExceptions, binder: null, values, culture: null);
    }

    void Name<TLimit, TActivator, TStyle>(IRegistrationBuilder<TLimit, TActivator, TStyle> registration)
    {
        registration.Keyed(_place, _type);
        foreach (var contract in _contracts.Distinct())
        {
            if (Receiver is null) registration.As(contract);
            else registration.Keyed(Receiver, contract);
        }
    }
}
