namespace Fenholt.Units;

/// <summary>What a fighter does while it does not rest. Nothing of it is saved.</summary>
public abstract class FightState : State
{
    public State idleState = null!;
    public UnitObject recruit = null!;

    /// <summary>Farther from the hero nobody dares to fight for him.</summary>
    public float _maxFearDistance = 15;

    public override void Init(IReadOnlyList<object?>? arguments) { }

    /// <summary>Whether a fight beside the hero is over: he has called the fighter back, or gone too far away.</summary>
    protected State? EndBesideHero(bool canFight = true)
    {
        if (recruit.Occupied || recruit.recruitmentSystem is not { } squad) return idleState;
        var way = squad.PlayerMovement.Position - recruit.Position;
        return canFight && new Vector2(way.X, way.Y).Length() < _maxFearDistance ? null : Rejoin();
    }

    /// <summary>Back to the hero.</summary>
    protected State Rejoin()
    {
        if (recruit.recruitmentSystem is not { } squad) return idleState;
        squad.TryAdd(recruit);
        // Somebody else may have taken his place in front.
        if (!recruit.Occupied) squad.TryAddToBack(recruit);
        return idleState;
    }
}
