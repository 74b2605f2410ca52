namespace Fenholt.Buildings;

/// <summary>At the door of a temple there is room for one.</summary>
public sealed class TempleInteractionZone : InteractionZone
{
    public Temple temple = null!;

    public override bool Interact(UnitObject recruit) => recruit.Alive() && HasRoom && !temple.RecruitOnPole ? Accept(recruit) : Refuse(recruit);
}
