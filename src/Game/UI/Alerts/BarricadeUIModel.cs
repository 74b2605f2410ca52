namespace Fenholt.UI;

/// <summary>How the icon of a wall shows what the wall suffers.</summary>
public sealed record BarricadeUIModel(Color IndicatorColor, float IndicatorBlinkTime, float IndicatorShakeStrength, int Vibrato);
