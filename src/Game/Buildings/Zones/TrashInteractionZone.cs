namespace Fenholt.Buildings;

/// <summary>A heap that takes a shovel, and somebody who knows how to use it.</summary>
public sealed class TrashInteractionZone : InteractionZone
{
    public override bool Interact(UnitObject recruit) => recruit is WorkerObject && HasRoom ? Accept(recruit) : Refuse(recruit);
}
