/*
 * Links a BuildZone with the pigs sent to build it. Interact decides who may come, _builders keeps
 * the attached workers and their power, and progress and shaking are passed on to the site.
 * Without a site nobody is accepted, and progress has no effect.
 */
namespace Fenholt.Buildings;

/// <summary>A site without a building. If it has a price, it must be paid before builders come.</summary>
public sealed class BuildInteractionZone : InteractionZone, IBuildZone
{
    public BuyFunc? buyFunc;

    readonly Builders _builders = new();

    public BuildZone? site { get; set; }
    public Component zoneObject => this;

    /// <summary>Empty: the work is not saved.</summary>
    public string buildingID => "";
    public float buildPower => _builders.Power;
    /// <summary>
    /// False without a site and from 100 on; at 99.5 builders are still accepted.
    /// </summary>
    public bool available => site is { progress: < 100 };

    /// <summary>
    /// The type patterns joined by "or" form one test, so room, an unfinished site and payment are
    /// required of all three kinds.
    /// </summary>
    public override bool Interact(UnitObject recruit) =>
        recruit is WorkerObject or WoodCutterObject or EngineerObject && HasRoom && available && buyFunc is null or { bought: true }
            ? Accept(recruit)
            : Refuse(recruit);

    public void IncrementProgress(float step) => site?.IncrementProgress(step);
    public bool tryAttachWorker(onEndConstructionCallback? onEndCallback, WorkerUnit? worker) => _builders.TryAttach(onEndCallback, worker, maxRecruits);
    public void detachWorker(onEndConstructionCallback? onEndCallback, WorkerUnit worker) => _builders.Detach(worker);
    public void ShakeScaffolds(float interval, float time, float force, int vibrato) => site?.scaffolds.Shake(interval, time, force, vibrato);

    internal void SendHome() => _builders.GoHome();
}
