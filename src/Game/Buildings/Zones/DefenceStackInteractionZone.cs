namespace Fenholt.Buildings;

/// <summary>Sends members of the squad to guard a wall, without a limit.</summary>
public sealed class DefenceStackInteractionZone : InteractionZone
{
    public RecruitsStacking Stacking { get; set; } = null!;

    public override bool Interact(UnitObject recruit)
    {
        if (!recruit.Alive()) return Refuse(recruit);
        recruit.DefenceWalls();
        return Accept(recruit);
    }
}
