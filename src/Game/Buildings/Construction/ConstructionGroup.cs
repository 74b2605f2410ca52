/*
 * Joins a building's state, its Builders and its Scaffolds into one site. Init must come first,
 * because the other members read the building and the scaffolds need their host. StartConstruction
 * and FinishConstruction then frame each construction, and builders may come and go in between.
 */
namespace Fenholt.Buildings;

/// <summary>The building site of a building that is built, upgraded or rebuilt, with its builders and scaffolds.</summary>
public sealed class ConstructionGroup : InteractionZone, IBuildZone
{
    public SceneObject? scaffoldsObject;
    public Scaffolds buildScaffolds { get; set; } = new();
    public int maxBuildersCount = 2;

    readonly Builders _builders = new();
    Building building = null!;

    public Component zoneObject => this;
    public string buildingID => building.buildingID;
    public bool available => building.state is Building.State.InConstruction or Building.State.InReconstruction;

    public float buildPower => _builders.Power;

    public void Init(Building building)
    {
        this.building = building;
        buildScaffolds.Init(this);
        buildScaffolds.OnPartsGone = () => scaffoldsObject?.SetActive(false);
    }

    public void StartConstruction()
    {
        // Undoes the switching off by OnPartsGone at the end of an earlier construction.
        scaffoldsObject?.SetActive(true);
        buildScaffolds.Assemble(permanent: false);
    }

    public void FinishConstruction()
    {
        buildScaffolds.Disassemble();
        // Runs the callbacks of the builders still attached, without waiting for the scaffolds to
        // fly away.
        _builders.GoHome();
    }

    public override bool WantsBuilder => HasRoom && available;

    /// <summary>
    /// Accept is reached only by the three listed kinds of unit, and only while there is room and
    /// work.
    /// </summary>
    public override bool Interact(UnitObject recruit) =>
        recruit is WorkerObject or WoodCutterObject or EngineerObject && WantsBuilder && Accept(recruit);

    public bool tryAttachWorker(onEndConstructionCallback? onEndCallback, WorkerUnit? worker) => _builders.TryAttach(onEndCallback, worker, maxBuildersCount);
    /// <summary>
    /// The callback is not needed to find the worker, and a worker that detaches early never has
    /// its callback run.
    /// </summary>
    public void detachWorker(onEndConstructionCallback? onEndCallback, WorkerUnit worker) => _builders.Detach(worker);
    public void ShakeScaffolds(float interval, float time, float force, int vibrato) => buildScaffolds.Shake(interval, time, force, vibrato);
    public void IncrementProgress(float step) => throw new NotSupportedException("The progress of this construction depends on the number of builders");
}
