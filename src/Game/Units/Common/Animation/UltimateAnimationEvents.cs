namespace Fenholt.Units;

/// <summary>Passes clip events on by name. Listeners can be added and removed at any time.</summary>
public sealed class UltimateAnimationEvents : Component
{
    public string[] eventNames = [];
    public SceneEvent?[] events = [];

    public void InvokeMethod(string name) => Find(name)?.Invoke();
    public bool ContainsName(string name) => Array.IndexOf(eventNames, name) >= 0;

    public void AddCallback(string name, Action action) => Find(name)?.AddListener(action);
    public void RemoveCallback(string name, Action action) => Find(name)?.RemoveListener(action);
    public void AddCallback(int index, Action action) => At(index)?.AddListener(action);

    /// <summary>Removes all listeners of the event.</summary>
    public void RemoveCallback(int index) => events[index] = null;

    SceneEvent? Find(string name) => At(Array.IndexOf(eventNames, name));
    SceneEvent? At(int index) => index >= 0 && index < events.Length ? events[index] : null;
}
