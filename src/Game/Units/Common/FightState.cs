namespace Fenholt.Units;

/// <summary>What a fighter does while it is not idle. Fights are not saved.</summary>
public abstract class FightState : State
{
    public State idleState = null!;
    public UnitObject recruit = null!;

    /// <summary>A fighter that is further away from the hero than this returns to him.</summary>
    public float _maxFearDistance = 15;

    public override void Init(IReadOnlyList<object?>? arguments) { }

    /// <summary>Returns the next state once the fight beside the hero is over: he has called the fighter back or is too far away.</summary>
    protected State? EndBesideHero(bool canFight = true)
    {
        if (recruit.Occupied || recruit.recruitmentSystem is not { } squad) return idleState;
        var way = squad.PlayerMovement.Position - recruit.Position;
        return canFight && new Vector2(way.X, way.Y).Length() < _maxFearDistance ? null : Rejoin();
    }

    /// <summary>Returns to the hero's squad.</summary>
    protected State Rejoin()
    {
        if (recruit.recruitmentSystem is not { } squad) return idleState;
        squad.TryAdd(recruit);
        // The front row may be full by now.
        if (!recruit.Occupied) squad.TryAddToBack(recruit);
        return idleState;
    }
}
