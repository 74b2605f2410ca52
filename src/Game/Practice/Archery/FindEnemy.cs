/*
 * Keeps the enemies inside the trigger circle in a list; each entry or exit runs Choose, which
 * gives ArcherAim the nearest or clears its target.
 */
namespace Fenholt.Practice;

/// <summary>Makes an archer aim at the nearest enemy within a circle.</summary>
public sealed class FindEnemy : Component
{
    public required ArcherAim archerAim;
    public float DetectionRange { get; set; } = 14;

    readonly List<Enemy> _enemiesInSight = [];

    protected override void OnCreated() => Require<CircleCollider>().Radius = DetectionRange;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!other.TryGet<Enemy>(out var enemy)) return;
        _enemiesInSight.Add(enemy);
        Choose();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.TryGet<Enemy>(out var enemy) && _enemiesInSight.Remove(enemy)) Choose();
    }

    void Choose()
    {
        // An enemy can die or be deactivated inside the circle, so such entries are dropped before
        // the distances are compared.
        _enemiesInSight.RemoveAll(static enemy => !enemy.Alive() || !enemy.Object.ActiveInHierarchy);
        if (_enemiesInSight.GetClosestObject(Transform) is { } nearest) archerAim.SetEnemy(nearest);
        else archerAim.ClearEnemy();
    }
}
