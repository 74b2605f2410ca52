namespace Fenholt.Enemies;

public abstract class EnemyMeleeWalk : EnemyWalk
{
    public override void RunOnStart() => Advance();

    public override State? RunCurrentState()
    {
        Advance();
        return this;
    }
}

/// <summary>Stands still in its dungeon until EnemyAIBehaviourModifier moves it.</summary>
public abstract class EnemyMeleeWalkDungeon : EnemyMeleeWalk
{
    public override void RunOnStart() { }
    public override State? RunCurrentState() => this;
}
