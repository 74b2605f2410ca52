namespace Fenholt.Units;

/// <summary>Base of the fighting states. They are not saved.</summary>
public abstract class FightState : State
{
    public State idleState = null!;
    public UnitObject recruit = null!;

    /// <summary>The distance from the hero at which a fighter gives up.</summary>
    public float _maxFearDistance = 15;

    public override void Init(IReadOnlyList<object?>? arguments) { }

    /// <summary>Ends a fight when the hero has called the fighter back or is too far away. Null: it goes on.</summary>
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
        // The front row may be full.
        if (!recruit.Occupied) squad.TryAddToBack(recruit);
        return idleState;
    }
}
