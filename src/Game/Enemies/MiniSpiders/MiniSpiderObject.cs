namespace Fenholt.Enemies;

/// <summary>A weak spider that comes in groups.</summary>
public sealed class MiniSpiderObject : Enemy;

public sealed class MiniSpiderAnimationController : EnemyMeleeAnimationController;
