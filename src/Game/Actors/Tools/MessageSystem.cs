namespace Fenholt.Actors;

/// <summary>Sends messages by name, for scenes that do not know the receiver.</summary>
public static class MessageSystem
{
    static readonly Dictionary<string, Action?> s_listeners = [];

    public static void StartListening(string eventName, Action listener) =>
        s_listeners[eventName] = s_listeners.GetValueOrDefault(eventName) + listener;

    public static void StopListening(string eventName, Action listener)
    {
        if (s_listeners.TryGetValue(eventName, out var listeners)) s_listeners[eventName] = listeners - listener;
    }

    public static void TriggerEvent(string eventName) => s_listeners.GetValueOrDefault(eventName)?.Invoke();
}

/// <summary>Lets a scene event send a message.</summary>
public sealed class MessageInvoker : Component
{
    public void InvokeMessage(string message) => MessageSystem.TriggerEvent(message);
}
