namespace Fenholt.Story;

/// <summary>Marks the figure of a character.</summary>
public sealed class ArmatureMarker : Component;
