namespace Fenholt.Enemies;

public abstract class PooledObject : BaseEntity
{
    public enum EnemyType { Zombie, Zombie_Swift, Explode_Spider, Spider_Spitter, Vampire, Juggernaut }

    public EnemyType enemyType;

    /// <summary>True for an enemy taken from the pool. Only these count for the end of the night.</summary>
    public bool isUsed;

    /// <summary>True for an enemy that lies on the ground but can get up again. Until then the night does not wait for it.</summary>
    public bool isDown;
}
