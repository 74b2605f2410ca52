namespace Fenholt.Practice;

/// <summary>Where woodcutters are sent to mend a simple structure.</summary>
public sealed class RepairInteractionZone : InteractionZone
{
    public required BaseRepair baseRepair;

    public bool isRepairable => baseRepair.EligibleToRepair && HasRoom;

    public override bool Interact(UnitObject recruit) => recruit is WoodCutterObject && isRepairable ? Accept(recruit) : Refuse(recruit);
}
