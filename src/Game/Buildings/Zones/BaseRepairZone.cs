namespace Fenholt.Buildings;

/// <summary>Lets woodcutters repair a damaged building while no enemy is near it.</summary>
public sealed class BaseRepairZone : InteractionZone
{
    public Building BaseToRepair { get; set; } = null!;
    public AudioSource? audioSource;
    public required LightWeightSpotRange baseEnemySpotRange;
    public Shake? shake { get; set; }

    /// <summary>Where the dust of the work appears.</summary>
    public Vector3 VfxPosition => Position;
    public bool needToRepair => BaseToRepair.integrity.hpPercent < 1 && !baseEnemySpotRange.CollidedWithObstacle;
    public bool repairIsAllowed => BaseToRepair.state == Building.State.Repearing && HasRoom;

    public override bool WantsBuilder => needToRepair && repairIsAllowed;

    public override bool Interact(UnitObject recruit) =>
        recruit is WoodCutterObject && WantsBuilder ? Accept(recruit) : Refuse(recruit);

    /// <summary>Whether anything is left to repair.</summary>
    /// <param name="timeSpendOnRepair">In game time, so that a paused game repairs nothing.</param>
    public bool Repair(float timeSpendOnRepair, float repairCoef) =>
        BaseToRepair.state != Building.State.Destroyed && BaseToRepair.integrity.doRepair(timeSpendOnRepair * repairCoef);
}
