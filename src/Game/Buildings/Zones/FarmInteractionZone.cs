namespace Fenholt.Buildings;

/// <summary>A grove for farm workers, one for each tree.</summary>
public sealed class FarmInteractionZone : InteractionZone
{
    public required AcornTreeFarm acornFarm;

    public void ChangeMaxCapacity(int workers) => maxRecruits = workers;

    public override bool Interact(UnitObject recruit) => recruit is WorkerObject && HasRoom && !acornFarm.CheckIfFull() ? Accept(recruit) : Refuse(recruit);
}
