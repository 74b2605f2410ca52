namespace Fenholt.Effects;

/// <summary>For elements of the interface.</summary>
public sealed class GraphicToBlink : DoBlink<Graphic>;
