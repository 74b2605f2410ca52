/*
 * Writes log lines inside a colour tag, and runs an action after a delay. The log overloads end in
 * InColor, which builds the tag from four channels, while DoAfterTime works apart from them.
 */
using System.Globalization;

namespace Fenholt.Level;

/// <summary>Log lines in colour.</summary>
public static class EngineHelper
{
    static readonly Vector4 Yellow = new(1, 235 / 255f, 4 / 255f, 1);
    static readonly Vector4 Green = new(0, 1, 0, 1);
    static readonly Vector4 White = Vector4.One;

    public static void ColorLog(object message) => ColorLog(message, Yellow);
    public static void ColorLog(object message, Vector4 color) => Log.Info(InColor(message, color));
    public static void GreenColorLog(object message) => ColorLog(message, Green);
    public static void ColorErrorLog(object message) => ColorErrorLog(message, White);
    public static void ColorErrorLog(object message, Vector4 color) => Log.Error(InColor(message, color));

    /// <summary>Waits in real time, off the main thread, and acts on it.</summary>
    public static async void DoAfterTime(Action? action, float time)
    {
        // Must be read before the await: after ConfigureAwait(false) the method may go on in a
        // pool thread, where this context is not current.
        var mainThread = SynchronizationContext.Current;
        // Takes seconds and cuts off fractions of a millisecond: 0.5 waits 500 ms.
        await Task.Delay((int)(time * 1000)).ConfigureAwait(false);
        if (mainThread is null) action?.Invoke();
        else mainThread.Post(_ => action?.Invoke(), null);
    }

    static string InColor(object message, Vector4 color) =>
        string.Create(CultureInfo.InvariantCulture, $"<color=#{Hex(color.X)}{Hex(color.Y)}{Hex(color.Z)}{Hex(color.W)}>{message}</color>");

    /// <summary>
    /// Clamping first keeps each channel at two digits: 235 / 255f gives EB, and 1.5 gives FF.
    /// </summary>
    static string Hex(float channel) => ((int)MathF.Round(Math.Clamp(channel, 0, 1) * 255)).ToString("X2", CultureInfo.InvariantCulture);
}
