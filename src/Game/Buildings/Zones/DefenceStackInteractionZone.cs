namespace Fenholt.Buildings;

/// <summary>Sends members of the squad to defend a wall. The number is not limited.</summary>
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
