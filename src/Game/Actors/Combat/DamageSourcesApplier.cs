/*
 * Connects the events of its damage sources to the DealDamage method of one prop while it is
 * enabled, and disconnects them when it is disabled.
 */
namespace Fenholt.Actors;

/// <summary>Applies the damage of all sources below a prop to the prop's health.</summary>
public sealed class DamageSourcesApplier : Component
{
    public required DamageableObject damageableObject;
    public List<DamageSource> damageSources = [];

    protected override void OnEnabled()
    {
        damageSources.RemoveAll(static source => !source.Alive());
        foreach (var source in damageSources) source.DamageDealedEvent.AddListener(damageableObject.DealDamage);
    }

    protected override void OnDisabled()
    {
        damageSources.RemoveAll(static source => !source.Alive());
        foreach (var source in damageSources) source.DamageDealedEvent.RemoveListener(damageableObject.DealDamage);
    }

    protected override void OnFirstRun()
    {
        // Unsubscribes from the preset list before replacing it, because a source found in both
        // would otherwise be subscribed twice and deal double damage.
        OnDisabled();
        damageSources = Object.GetAllBelow<DamageSource>();
        OnEnabled();
    }
}
