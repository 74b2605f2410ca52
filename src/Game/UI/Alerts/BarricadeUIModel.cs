namespace Fenholt.UI;

/// <summary>How a wall's icon reacts to damage.</summary>
public sealed record BarricadeUIModel(Color IndicatorColor, float IndicatorBlinkTime, float IndicatorShakeStrength, int Vibrato);
