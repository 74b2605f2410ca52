namespace Fenholt.Buildings;

/// <summary>A heap that can be gathered without a tool.</summary>
public sealed class AcornInteractionZone : InteractionZone
{
    public override bool Interact(UnitObject recruit) => recruit is WorkerObject or WoodCutterObject && HasRoom ? Accept(recruit) : Refuse(recruit);
}
