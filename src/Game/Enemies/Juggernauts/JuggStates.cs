/*
 * Gives the juggernaut its own idle, attack and walk states on top of the shared melee ones. Both
 * walk states stop and attack when spot is touched. Otherwise the dungeon one leaves movement
 * alone.
 */
namespace Fenholt.Enemies;

public sealed class JuggIdleState : EnemyMeleeIdle;

public sealed class JuggAttackState : EnemyMeleeAttack;

/// <summary>Attacks the nearest target in its wide range before it continues to the town.</summary>
public sealed class JuggWalkState : EnemyMeleeWalk
{
    public required EnemyMeleeAttack attackState;
    public required LightWeightSpotRange spot;
    public required LightWeightSpotRange bigSpot;

    public override State? RunCurrentState()
    {
        if (spot.CollidedWithObstacle)
        {
            movement.Stop();
            return attackState;
        }
        // The smaller check came first, so a target in spot is attacked, not followed. Without a
        // target in bigSpot, the base class advances as usual.
        if (bigSpot.GetCollidedObject() is not { } target) return base.RunCurrentState();
        movement.MoveTo(target.Transform.Position, freezeRotation: false);
        return this;
    }
}

public sealed class JuggWalkDungeonState : EnemyMeleeWalkDungeon
{
    public required EnemyMeleeAttack attackState;
    public required LightWeightSpotRange spot;

    public override State? RunCurrentState()
    {
        if (!spot.CollidedWithObstacle) return this;
        movement.Stop();
        return attackState;
    }
}
