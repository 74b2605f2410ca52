/*
 * Listens to the start and stop events of emittableObject and switches the collider, the movement
 * and the state manager off and on together.
 */
namespace Fenholt.Enemies;

/// <summary>Stops an enemy's behaviour and makes it invulnerable while it climbs out of a grave.</summary>
public sealed class BehaviourDisabler : Component
{
    public required EmittableObject emittableObject;
    public required BoxCollider mainCollider;
    public required Movement movement;
    public required StateManager stateManager;

    protected override void OnEnabled()
    {
        emittableObject.EmissionAnimationStarted += Disable;
        emittableObject.EmissionAnimationStopped += Enable;
    }

    /// <summary>
    /// Removes the same handlers that OnEnabled added; otherwise they would pile up with repeated
    /// enabling and still react while this component is off.
    /// </summary>
    protected override void OnDisabled()
    {
        emittableObject.EmissionAnimationStarted -= Disable;
        emittableObject.EmissionAnimationStopped -= Enable;
    }

    void Disable() => Switch(false);
    void Enable() => Switch(true);
    void Switch(bool on) => mainCollider.Enabled = movement.Enabled = stateManager.Enabled = on;
}
