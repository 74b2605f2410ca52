using System.Globalization;

namespace Fenholt.Actors;

/// <summary>Writes coloured messages to the log.</summary>
public static class EngineHelper
{
    static readonly Color s_yellow = new(1, 235 / 255f, 4 / 255f);

    public static void ColorLog(object message) => ColorLog(message, s_yellow);
    public static void ColorLog(object message, Color color) => Log.Info(InColor(message, color));
    public static void GreenColorLog(object message) => ColorLog(message, Color.Green);
    public static void ColorErrorLog(object message) => ColorErrorLog(message, Color.White);
    public static void ColorErrorLog(object message, Color color) => Log.Error(InColor(message, color));

    /// <summary>Uses real time, so that a pause of the game does not delay it. It is cancelled with its owner.</summary>
    public static void DoAfterTime(this Component owner, Action? action, float time)
    {
        owner.World.Tasks.Forget(Wait());

        async Task Wait()
        {
            await owner.World.Tasks.Delay((int)(time * 1000), owner);
            action?.Invoke();
        }
    }

    static string InColor(object message, Color color) =>
        string.Create(CultureInfo.InvariantCulture, $"<color=#{Hex(color.R)}{Hex(color.G)}{Hex(color.B)}{Hex(color.A)}>{message}</color>");

    static string Hex(float channel) => ((int)MathF.Round(Math.Clamp(channel, 0, 1) * 255)).ToString("X2", CultureInfo.InvariantCulture);
}
