namespace Fenholt.Practice;

/// <summary>A supply of arrows: those below it in the scene. They are not refilled.</summary>
public sealed class ArrowPool : Component
{
    public required ArcherManager archerManager;

    List<ArrowHolder> _allArrows = [];

    public static ArrowPool? instance { get; private set; }

    protected override void OnCreated()
    {
        instance = this;
        _allArrows = Object.GetAllBelow<ArrowHolder>(includeInactive: true);
    }

    protected override void OnDestroyed()
    {
        if (instance == this) instance = null;
    }

    /// <summary>Returns null when no arrows are left.</summary>
    public ArrowHolder? TakeArrow(Transform initialTransform)
    {
        if (_allArrows.Count == 0) return null;
        var arrow = _allArrows[0];
        _allArrows.RemoveAt(0);
        archerManager.ChangeArrow(arrow);
        arrow.Transform.Parent = null;
        arrow.Position = initialTransform.Position;
        arrow.Transform.Rotation = initialTransform.Rotation;
        arrow.Object.SetActive(true);
        return arrow;
    }
}
