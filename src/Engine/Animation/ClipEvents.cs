using System.Collections;

namespace Fenholt.Engine;

/// <summary>
/// Listeners for the events of clips: <c>{ "hit", attack.Strike }</c>. A listener with a string parameter receives the
/// event's text.
/// </summary>
public sealed class ClipEvents : IEnumerable
{
    readonly Dictionary<string, Action<string>> _listeners = [];

    public void Add(string name, Action listener) => Add(name, _ => listener());
    public void Add(string name, Action<string> listener) => _listeners[name] = _listeners.GetValueOrDefault(name) + listener;

    public void Clear() => _listeners.Clear();

    IEnumerator IEnumerable.GetEnumerator() => _listeners.GetEnumerator();

    internal void Raise(in ClipEvent happening, Animator animator)
    {
        if (!_listeners.TryGetValue(happening.Name, out var listener)) return;
        try { listener(happening.Text); }
        catch (Exception error) { Log.Exception(error, animator); }
    }
}
