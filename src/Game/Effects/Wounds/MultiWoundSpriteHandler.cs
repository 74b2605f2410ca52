namespace Fenholt.Effects;

/// <summary>For units with several handlers, one for each part of the body.</summary>
public sealed class MultiWoundSpriteHandler : WoundSpriteHandler;
