namespace Fenholt.Level;

/// <summary>Receives events of type T after its registration with the level's <see cref="GameEventBus"/>.</summary>
public interface IHears<T> : IListener where T : class
{
    void OnEvent(T message);
}

/// <summary>A listener for at least one type of event. Implement <see cref="IHears{T}"/>.</summary>
public interface IListener;

/// <summary>Distributes the few events that end or close a day.</summary>
public sealed class GameEventBus
{
    readonly List<IListener> _listeners = [];

    public void Register(IListener listener)
    {
        if (!_listeners.Contains(listener)) _listeners.Add(listener);
    }

    public void Unregister(IListener listener) => _listeners.Remove(listener);

    /// <summary>Returns after all listeners have been called. Listeners that register during the call receive only later events.</summary>
    public void PostEvent<T>(T message) where T : class
    {
        foreach (var listener in _listeners.OfType<IHears<T>>().ToArray())
        {
            try { listener.OnEvent(message); }
            catch (Exception error)
            {
                Log.Error($"Error occurred while posting event of type \"{typeof(T).Name}\" to listener of type " +
                    $"\"{listener.GetType().Name}\"\nException: {error.Message}\nStack trace: {error.StackTrace}");
            }
        }
    }
}
