namespace Fenholt.Actors;

/// <summary>Reports damage to the prop that contains it.</summary>
public abstract class DamageSource : Component
{
    public abstract SceneEvent<float> DamageDealedEvent { get; }
}
