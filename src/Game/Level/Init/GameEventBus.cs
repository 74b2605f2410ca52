using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;

namespace Fenholt.Level;

/// <summary>
/// The level's channel for the few events that end or close a day. A listener declares its handlers
/// by public operations named OnEvent, each taking one event; delivery is by the event's exact type.
/// </summary>
public sealed class GameEventBus
{
    static readonly ConcurrentDictionary<Type, Handler[]> KnownHandlers = new();

    readonly List<EventListenerWrapper> _listeners = [];

    public void Register(object listener)
    {
        if (_listeners.Exists(entry => entry.Listener == listener)) return;
        foreach (var handler in KnownHandlers.GetOrAdd(listener.GetType(), HandlersOf))
            _listeners.Add(new EventListenerWrapper(listener, handler.EventType, handler.Call));
    }

    public void Unregister(object listener) => _listeners.RemoveAll(entry => entry.Listener == listener);

    public void PostEvent(object message)
    {
        var type = message.GetType();
        foreach (var entry in _listeners.FindAll(entry => entry.EventType == type))
        {
            try { entry.Call(entry.Listener, message); }
            catch (Exception error)
            {
                Log.Error($"Error occured while posting event of type \"{type.Name}\" to listener of type " +
                    $"\"{entry.Listener.GetType().Name}\"\nException: {error.Message}\nStack trace: {error.StackTrace}");
            }
        }
    }

    static Handler[] HandlersOf(Type listener)
    {
        var declared = listener.GetMethods().Where(method => method.Name == "OnEvent").ToArray();
        if (declared.Length == 0) Log.Error($"Class {listener.Name} does not containt method OnEvent");
        var handlers = new List<Handler>();
        foreach (var method in declared)
        {
            if (method.GetParameters() is [var message]) handlers.Add(new Handler(message.ParameterType, Compile(method, message.ParameterType)));
            else Log.Error($"Method OnEvent of class {listener.Name} have invalid number of parameters (should be one)");
        }
        return [.. handlers];
    }

    static Action<object, object> Compile(MethodInfo method, Type eventType)
    {
        var (target, message) = (Expression.Parameter(typeof(object)), Expression.Parameter(typeof(object)));
        var call = Expression.Call(Expression.Convert(target, method.DeclaringType!), method, Expression.Convert(message, eventType));
        return Expression.Lambda<Action<object, object>>(call, target, message).Compile();
    }

    sealed record Handler(Type EventType, Action<object, object> Call);

    sealed record EventListenerWrapper(object Listener, Type EventType, Action<object, object> Call);
}
