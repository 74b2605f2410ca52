namespace Fenholt.Buildings;

/// <summary>The place at the door of a temple, with room for one pig.</summary>
public sealed class TempleInteractionZone : InteractionZone
{
    public Temple temple = null!;

    public override bool Interact(UnitObject recruit) => recruit.Alive() && HasRoom && !temple.RecruitOnPole ? Accept(recruit) : Refuse(recruit);
}
