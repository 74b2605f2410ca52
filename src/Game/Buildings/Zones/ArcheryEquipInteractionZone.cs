namespace Fenholt.Buildings;

/// <summary>A stall at which a farm worker sells what the archery has made.</summary>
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
