namespace Fenholt.Effects;

/// <summary>For units that carry several, one for each part of their body.</summary>
public sealed class MultiWoundSpriteHandler : WoundSpriteHandler;
