namespace Fenholt.Actors;

/// <summary>The priority of a target for units that shoot. The highest is chosen first.</summary>
public sealed record TargetShootingPriority(int Priority);
