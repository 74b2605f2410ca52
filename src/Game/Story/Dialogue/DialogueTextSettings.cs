using System.Globalization;

namespace Fenholt.Story;

/// <param name="AppearTime">Seconds from one letter to the next.</param>
public sealed record DialogueTextSettings(Color TextColor, float AppearTime)
{
    public static readonly DialogueTextSettings Usual = new(Color.Hex("#5a3028"), 0.02f);

    /// <summary>Six hexadecimal digits, for text tags.</summary>
    public string HexColor { get; } = string.Create(
        CultureInfo.InvariantCulture, $"{Digits(TextColor.R):X2}{Digits(TextColor.G):X2}{Digits(TextColor.B):X2}");

    static int Digits(float channel) => (int)MathF.Round(Math.Clamp(channel, 0, 1) * 255);
}
