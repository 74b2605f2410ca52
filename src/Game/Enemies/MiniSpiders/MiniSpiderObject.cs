namespace Fenholt.Enemies;

/// <summary>One of a brood: weak alone, never alone.</summary>
public sealed class MiniSpiderObject : Enemy;

public sealed class MiniSpiderAnimationController : EnemyMeleeAnimationController;
