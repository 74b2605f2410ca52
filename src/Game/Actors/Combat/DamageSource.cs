namespace Fenholt.Actors;

/// <summary>Reports damage to the prop above it, which has no health of its own kind to be hit by attacks.</summary>
public abstract class DamageSource : Component
{
    public abstract SceneEvent<float> DamageDealedEvent { get; }
}
