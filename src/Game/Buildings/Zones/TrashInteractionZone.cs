namespace Fenholt.Buildings;

/// <summary>A heap that farm workers clear with a shovel.</summary>
public sealed class TrashInteractionZone : InteractionZone
{
    public override bool Interact(UnitObject recruit) => recruit is WorkerObject && HasRoom ? Accept(recruit) : Refuse(recruit);
}
