namespace Fenholt.Actors;

/// <summary>By this shooters rank their targets, the highest first.</summary>
public sealed record TargetShootingPriority(int Priority);
