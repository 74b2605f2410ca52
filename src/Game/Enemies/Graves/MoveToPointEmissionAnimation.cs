namespace Fenholt.Enemies;

/// <summary>Rises behind the edge of the ground, then steps out before it.</summary>
public sealed class MoveToPointEmissionAnimation : EmissionAnimation
{
    public int maskSortingOrder = -66;
    public float moveToGroundDuration = 1;
    public float groundHeight = GameManager.groundLevel;
    public DestinationPoint[] wayPoints = [];

    /// <summary>What is above the ground; nothing else can be seen of who rises.</summary>
    public SpriteMask? surface;

    public override IEnumerator<Wait> StartAniamtion(EmittableObject emittable)
    {
        emittable.EmissionAnimatorController.StartEmission();
        (emittable.SortingGroup.Order, emittable.SortingGroup.Mask) = (maskSortingOrder, surface);
        foreach (var (point, duration) in wayPoints) yield return Wait.For(emittable.Transform.MoveTo(point.Position, duration));
        Show(emittable);
        yield return Wait.For(emittable.Transform.MoveTo(Goal, moveToGroundDuration));
    }

    public override void Finish(EmittableObject emittable)
    {
        emittable.Transform.KillTweens();
        emittable.Transform.Position = Goal;
        Show(emittable);
    }

    Vector3 Goal => wayPoints[^1].Point.Position with { Y = groundHeight };

    static void Show(EmittableObject emittable) => (emittable.SortingGroup.Order, emittable.SortingGroup.Mask) = (0, null);
}
