using Fenholt.Engine;

namespace Reusable.Tweeners.Blink;

/// <summary>For elements of the interface.</summary>
public sealed class GraphicToBlink : DoBlink<Graphic>;
