namespace Fenholt.Enemies;

public sealed record DestinationPoint(Transform Point, float MoveDuration);

/// <summary>How an enemy comes to the surface.</summary>
public abstract class EmissionAnimation : Component
{
    public abstract IEnumerator<Wait> StartAniamtion(EmittableObject emittable);

    /// <summary>For one whose climb is broken off: it stands there at once.</summary>
    public abstract void Finish(EmittableObject emittable);
}
