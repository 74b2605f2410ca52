namespace Fenholt.Effects;

/// <summary>Marks a sound that plays on when the hero's death stops the game.</summary>
public sealed class GlobalAudio : Component;
