/*
 * Gathers the arrows once at creation, inactive ones included, and hands them out from the front
 * of the list, reachable through a static instance.
 */
namespace Fenholt.Actors;

/// <summary>Hands out the arrows that lie below it in the scene; none come back.</summary>
public sealed class ArrowPool : Component
{
    public ArcherManager archerManager = null!;

    List<ArrowHolder> _allArrows = [];

    public static ArrowPool? instance { get; private set; }

    protected override void OnCreated()
    {
        instance = this;
        _allArrows = Object.GetAllBelow<ArrowHolder>(includeInactive: true);
    }

    protected override void OnDestroyed()
    {
        // If another pool has already taken over the static reference, it must stay.
        if (instance == this) instance = null;
    }

    public ArrowHolder TakeArrow(Transform initialTransform)
    {
        // Nothing refills the list, so the index throws once the arrows found at creation are used
        // up.
        var arrow = _allArrows[0];
        archerManager.ChangeArrow(arrow);
        arrow.Object.SetActive(true);
        _allArrows.RemoveAt(0);
        arrow.Position = initialTransform.Position;
        arrow.Transform.Rotation = initialTransform.Rotation;
        return arrow;
    }
}
