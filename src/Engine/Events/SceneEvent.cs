using System.Collections;

namespace Fenholt.Engine;

/// <summary>
/// An event with listeners of two kinds: those of code, and those of the scene, which an object initialiser can list:
/// <c>onHit = { sound.Play, body.Shake }</c>. Listeners may remove themselves while the event is raised.
/// <see cref="RemoveAllListeners"/> keeps those of the scene.
/// </summary>
public abstract class SceneEventBase<TAction> : IEnumerable where TAction : Delegate
{
    protected readonly record struct Listener(TAction Action, bool OfScene);

    Listener[] _listeners = [];

    /// <summary>The array over which a raised event iterates. It must not change during the iteration.</summary>
    Listener[]? _walked;
    int _walks;

    public int ListenerCount { get; private set; }

    /// <summary>Adds a listener of the scene, which stays when the listeners of code are removed.</summary>
    public void Bind(TAction action) => Add(new Listener(action, OfScene: true));

    public void Add(TAction action) => Bind(action);

    public void AddListener(TAction action) => Add(new Listener(action, OfScene: false));

    public void RemoveListener(TAction action)
    {
        for (var i = 0; i < ListenerCount; i++)
        {
            if (_listeners[i].OfScene || _listeners[i].Action != action) continue;
            RemoveAt(i);
            return;
        }
    }

    public void RemoveAllListeners()
    {
        for (var i = ListenerCount - 1; i >= 0; i--)
            if (!_listeners[i].OfScene)
                RemoveAt(i);
    }

    IEnumerator IEnumerable.GetEnumerator() => _listeners.Take(ListenerCount).GetEnumerator();

    /// <summary>The current listeners. This span stays unchanged until the iteration ends.</summary>
    protected ReadOnlySpan<Listener> BeginWalk()
    {
        _walks++;
        _walked = _listeners;
        return _listeners.AsSpan(0, ListenerCount);
    }

    protected void EndWalk()
    {
        if (--_walks == 0) _walked = null;
    }

    void Add(Listener listener)
    {
        if (ListenerCount == _listeners.Length) Copy(Math.Max(1, 2 * ListenerCount));
        else if (_walked == _listeners) Copy(_listeners.Length);
        _listeners[ListenerCount++] = listener;
    }

    void RemoveAt(int index)
    {
        if (_walked == _listeners) Copy(_listeners.Length);
        ListenerCount--;
        Array.Copy(_listeners, index + 1, _listeners, index, ListenerCount - index);
        _listeners[ListenerCount] = default;
    }

    void Copy(int length)
    {
        var copy = new Listener[length];
        Array.Copy(_listeners, copy, ListenerCount);
        _listeners = copy;
    }
}

public sealed class SceneEvent : SceneEventBase<Action>
{
    public void Invoke()
    {
        try
        {
            foreach (var listener in BeginWalk()) listener.Action();
        }
        finally { EndWalk(); }
    }

    /// <summary>If a listener fails, the error is logged and the others are still called.</summary>
    public void InvokeEach()
    {
        foreach (var listener in BeginWalk())
        {
            try { listener.Action(); }
            catch (Exception error) { Log.Exception(error, listener.Action.Target); }
        }
        EndWalk();
    }
}

public sealed class SceneEvent<T> : SceneEventBase<Action<T>>
{
    public void Invoke(T value)
    {
        try
        {
            foreach (var listener in BeginWalk()) listener.Action(value);
        }
        finally { EndWalk(); }
    }

    public void InvokeEach(T value)
    {
        foreach (var listener in BeginWalk())
        {
            try { listener.Action(value); }
            catch (Exception error) { Log.Exception(error, listener.Action.Target); }
        }
        EndWalk();
    }
}
