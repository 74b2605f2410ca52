namespace Fenholt.Units;

/// <summary>A villager. He never fights: he works where he is sent, learns a trade, or flees.</summary>
public sealed class Civilian : UnitObject
{
    public required CivilianAnimationController anim;

    /// <summary>Villagers flee to the town hall instead of a wall.</summary>
    public override void DefenceWalls()
    {
        SetDestination(gameManager.TownHallDefLine.Transform);
        Movement.OnReachedDestinationOneShot -= LeaveSeat;
        Movement.OnReachedDestinationOneShot += LeaveSeat;
    }

    public override void Sit() => anim.Sit();

    // Leaves the bonfire only on arrival, or the bonfire would call him back on the way.
    void LeaveSeat()
    {
        if (OnBonfire) BelongTo(null);
        OnEmptyDestination.Invoke();
    }
}
