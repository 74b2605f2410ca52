namespace Fenholt.Level;

/// <summary>Hears the events of one type, and no others, once it is registered with the level's <see cref="GameEventBus"/>.</summary>
public interface IHears<T> : IListener where T : class
{
    void OnEvent(T message);
}

/// <summary>Somebody who hears events of at least one type; implement <see cref="IHears{T}"/>.</summary>
public interface IListener;

/// <summary>The level's channel for the few events that end or close a day.</summary>
public sealed class GameEventBus
{
    readonly List<IListener> _listeners = [];

    public void Register(IListener listener)
    {
        if (!_listeners.Contains(listener)) _listeners.Add(listener);
    }

    public void Unregister(IListener listener) => _listeners.Remove(listener);

    /// <summary>Returns when everybody has heard it. Whoever registers meanwhile hears only the next one.</summary>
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
