namespace Fenholt.Enemies;

public sealed record DestinationPoint(Transform Point, float MoveDuration);

/// <summary>Moves an enemy out of its grave.</summary>
public abstract class EmissionAnimation : Component
{
    public abstract IEnumerator<Wait> StartAniamtion(EmittableObject emittable);

    /// <summary>Completes an interrupted climb at once.</summary>
    public abstract void Finish(EmittableObject emittable);
}
