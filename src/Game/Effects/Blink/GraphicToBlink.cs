namespace Fenholt.Effects;

/// <summary>For interface elements.</summary>
public sealed class GraphicToBlink : DoBlink<Graphic>;
