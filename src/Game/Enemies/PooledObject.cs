namespace Fenholt.Enemies;

public abstract class PooledObject : BaseEntity
{
    public enum EnemyType { Zombie, Zombie_Swift, Explode_Spider, Spider_Spitter, Vampire, Juggernaut }

    public EnemyType enemyType;

    /// <summary>Handed out by the pool and not back yet: only these count as the night's living enemies.</summary>
    public bool isUsed;

    /// <summary>Beaten, but not for good: the night does not wait for it until it gets up again.</summary>
    public bool isDown;
}
