using System.Collections;

namespace Fenholt.Engine;

/// <summary>
/// An event whose listeners come from code and from the scene's wiring, which an object initialiser
/// can list: <c>onHit = { sound.Play, body.Shake }</c>. Raising walks the list as it
/// stood, so that listeners may remove themselves; "remove all" spares the scene's wiring.
/// </summary>
public abstract class SceneEventBase<TAction> : IEnumerable where TAction : Delegate
{
    protected readonly record struct Listener(TAction Action, bool OfScene);

    protected Listener[] Listeners { get; private set; } = [];

    /// <summary>Wiring that belongs to the scene and stays when code listeners are removed.</summary>
    public void Bind(TAction action) => Listeners = [.. Listeners, new Listener(action, OfScene: true)];

    public void Add(TAction action) => Bind(action);

    public void AddListener(TAction action) => Listeners = [.. Listeners, new Listener(action, OfScene: false)];

    public void RemoveListener(TAction action)
    {
        var index = Array.FindIndex(Listeners, listener => !listener.OfScene && listener.Action == action);
        if (index >= 0) Listeners = [.. Listeners[..index], .. Listeners[(index + 1)..]];
    }

    public void RemoveAllListeners() => Listeners = Array.FindAll(Listeners, listener => listener.OfScene);

    IEnumerator IEnumerable.GetEnumerator() => Listeners.GetEnumerator();
}

public sealed class SceneEvent : SceneEventBase<Action>
{
    public void Invoke()
    {
        foreach (var listener in Listeners) listener.Action();
    }

    /// <summary>One listener's failure is logged and the others are still told.</summary>
    public void InvokeEach()
    {
        foreach (var listener in Listeners)
        {
            try { listener.Action(); }
            catch (Exception error) { Log.Exception(error, listener.Action.Target); }
        }
    }
}

public sealed class SceneEvent<T> : SceneEventBase<Action<T>>
{
    public void Invoke(T value)
    {
        foreach (var listener in Listeners) listener.Action(value);
    }

    public void InvokeEach(T value)
    {
        foreach (var listener in Listeners)
        {
            try { listener.Action(value); }
            catch (Exception error) { Log.Exception(error, listener.Action.Target); }
        }
    }
}
