namespace Fenholt.Enemies;

/// <summary>The enemy rises behind the edge of the ground and then steps in front of it.</summary>
public sealed class MoveToPointEmissionAnimation : EmissionAnimation
{
    public int maskSortingOrder = -66;
    public float moveToGroundDuration = 1;
    public float groundHeight = GameManager.groundLevel;
    public DestinationPoint[] wayPoints = [];

    /// <summary>Hides the parts of the enemy that are still below the ground.</summary>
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
