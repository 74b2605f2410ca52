namespace Fenholt.Practice;

/// <summary>The place to which woodcutters are sent to repair a simple structure.</summary>
public sealed class RepairInteractionZone : InteractionZone
{
    public required BaseRepair baseRepair;

    public bool isRepairable => baseRepair.EligibleToRepair && HasRoom;

    public override bool Interact(UnitObject recruit) => recruit is WoodCutterObject && isRepairable ? Accept(recruit) : Refuse(recruit);
}
