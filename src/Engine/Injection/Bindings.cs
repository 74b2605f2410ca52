using System.Reflection;
using Autofac;
using Autofac.Builder;

namespace Fenholt.Engine;

/// <summary>What an installer says: who serves which contract.</summary>
public sealed class Bindings
{
    readonly List<Binding> _bindings = [];

    /// <summary>A given object under its declared type.</summary>
    public Binding Bind<T>(T instance) where T : class => Add(new Binding(typeof(T), instance, _bindings.Count));

    /// <summary>One object of the class, made by the container when it is first needed.</summary>
    public Binding Bind<T>() where T : class => Add(new Binding(typeof(T), null, _bindings.Count));

    internal IEnumerable<Binding> Eager => _bindings.Where(binding => binding.IsEager);

    /// <summary>The classes that are served on their own.</summary>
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

    /// <param name="place">Among the bindings of its container. Containers above remember for good what was asked for, so names have to come again.</param>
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

    /// <summary>Made or injected as soon as the installers are done, in the order of binding.</summary>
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

    /// <summary>By hand, since the library would compile a factory for each class, and every start would wait for it.</summary>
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
