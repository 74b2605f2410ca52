using Fenholt.Effects;

namespace Fenholt.Reusable;

/// <summary>For units that carry several, one for each part of their body.</summary>
public sealed class MultiWoundSpriteHandler : WoundSpriteHandler;
