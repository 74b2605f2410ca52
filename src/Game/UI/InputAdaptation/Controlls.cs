namespace Fenholt.UI;

/// <summary>An action of the player with all keys that trigger it.</summary>
public sealed class Controlls(string actionName, params Key[] keys)
{
    readonly InputAction _inputAction = new(actionName, keys);

    public string ActionName => _inputAction.Name;
    public IReadOnlyList<Key> Keys => _inputAction.Keys;
    public bool Pressed => _inputAction.Pressed;
    public bool Released => _inputAction.Released;
    public bool Hold => _inputAction.Held;

    /// <summary>Real seconds since the press.</summary>
    public float HeldFor => _inputAction.HeldFor;

    internal void Join(Input input) => input.Add(_inputAction);
}
