namespace Fenholt.Units;

/// <summary>What a unit with a hand weapon does while it is not idle.</summary>
public abstract class MeleeState : FightState
{
    public MeleeAnimationController animController = null!;

    /// <summary>Finds enemies within reach of the weapon.</summary>
    public SpotRange attackSpotRange = null!;
    public SpotRange sightSpotRange = null!;

    RecruitsStacking? _watchedStacking;
    Action? _retreat;
    bool _needRetreat;

    /// <summary>Flees at the next step.</summary>
    public void Retreat()
    {
        StopWatchingLine();
        _needRetreat = true;
    }

    /// <summary>Flees when the defence line moves to another building.</summary>
    protected void WatchLine()
    {
        _watchedStacking = recruit.Stacking;
        _watchedStacking?.onDefenceLineMoved.AddListener(_retreat ??= Retreat);
    }

    protected void StopWatchingLine()
    {
        if (_retreat is not null) _watchedStacking?.onDefenceLineMoved.RemoveListener(_retreat);
        _watchedStacking = null;
    }

    /// <summary>Returns whether the unit has to flee, and resets it.</summary>
    protected bool TakeRetreat()
    {
        var needsRetreat = _needRetreat;
        _needRetreat = false;
        return needsRetreat;
    }
}
