namespace Fenholt.Engine;

/// <summary>An action of the player, with all keys for it.</summary>
public sealed class InputAction(string name, params Key[] keys)
{
    public string Name { get; } = name;
    public IReadOnlyList<Key> Keys { get; } = keys;

    public bool Pressed { get; private set; }
    public bool Released { get; private set; }
    public bool Held { get; private set; }

    /// <summary>Real seconds since the press. It keeps its value in the frame of the release.</summary>
    public float HeldFor { get; private set; }

    internal void Update(Input input, float seconds)
    {
        bool down = false, steady = false, pressed = false, released = false;
        foreach (var key in keys)
        {
            if (input.IsTaken(key)) continue;
            down |= input.IsDown(key);
            steady |= input.IsDown(key) && !input.IsPressed(key);
            pressed |= input.IsPressed(key);
            released |= input.IsReleased(key);
        }
        // While one key holds the action, another one neither presses it again nor releases it.
        Pressed = pressed && !steady;
        Released = released && !down;
        Held = down || pressed;
        HeldFor = Pressed || !(Held || Released) ? 0 : HeldFor + seconds;
    }
}
