using System.Collections;

namespace Fenholt.Engine;

/// <summary>
/// Who is told when a clip reaches one of its events: <c>{ "hit", attack.Strike }</c>. Events that carry
/// a text hand it to listeners that take one.
/// </summary>
public sealed class ClipEvents : IEnumerable
{
    readonly Dictionary<string, Action<string>> _listeners = [];

    public void Add(string name, Action listener) => Add(name, _ => listener());
    public void Add(string name, Action<string> listener) => _listeners[name] = _listeners.GetValueOrDefault(name) + listener;

    /// <summary>Nobody is told any more.</summary>
    public void Clear() => _listeners.Clear();

    IEnumerator IEnumerable.GetEnumerator() => _listeners.GetEnumerator();

    internal void Raise(in ClipEvent happening, Animator animator)
    {
        if (!_listeners.TryGetValue(happening.Name, out var listener)) return;
        try { listener(happening.Text); }
        catch (Exception error) { Log.Exception(error, animator); }
    }
}
