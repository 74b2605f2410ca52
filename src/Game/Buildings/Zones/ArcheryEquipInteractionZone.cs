namespace Fenholt.Buildings;

/// <summary>A stall where a farm worker sells the products of the archery.</summary>
public sealed class ArcheryEquipInteractionZone : InteractionZone
{
    public required SceneObject idleBase;
    public required SceneObject workBase;

    public override bool Interact(UnitObject recruit) => recruit is WorkerObject && HasRoom ? Accept(recruit) : Refuse(recruit);

    public void Activate() => Open(true);

    public void Open(bool isOpen)
    {
        idleBase.SetActive(!isOpen);
        workBase.SetActive(isOpen);
    }
}
