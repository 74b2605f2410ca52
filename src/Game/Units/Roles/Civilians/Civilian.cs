namespace Fenholt.Units;

/// <summary>A villager. He never fights: he works where he is sent, learns a trade, or runs.</summary>
public sealed class Civilian : UnitObject
{
    public required CivilianAnimationController anim;

    /// <summary>For him the safest place is the town hall.</summary>
    public override void DefenceWalls()
    {
        SetDestination(gameManager.TownHallDefLine.Transform);
        Movement.OnReachedDestinationOneShot -= LeaveSeat;
        Movement.OnReachedDestinationOneShot += LeaveSeat;
    }

    public override void Sit() => anim.Sit();

    // Not before he is there: on his way the fire would call him back.
    void LeaveSeat()
    {
        if (OnBonfire) BelongTo(null);
        OnEmptyDestination.Invoke();
    }
}
