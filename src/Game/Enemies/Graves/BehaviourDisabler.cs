namespace Fenholt.Enemies;

/// <summary>Who is still climbing neither thinks nor walks, and nobody can hit it.</summary>
public sealed class BehaviourDisabler : Component
{
    public EmittableObject emittableObject = null!;
    public BoxCollider mainCollider = null!;
    public Movement movement = null!;
    public StateManager stateManager = null!;

    protected override void OnEnabled()
    {
        emittableObject.EmissionAnimationStarted += Disable;
        emittableObject.EmissionAnimationStopped += Enable;
    }

    protected override void OnDisabled()
    {
        emittableObject.EmissionAnimationStarted -= Disable;
        emittableObject.EmissionAnimationStopped -= Enable;
    }

    void Disable() => Switch(false);
    void Enable() => Switch(true);
    void Switch(bool on) => mainCollider.Enabled = movement.Enabled = stateManager.Enabled = on;
}
