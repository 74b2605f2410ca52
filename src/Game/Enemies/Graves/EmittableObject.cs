/*
 * Announces the start and end of a climb, first to the scene events and then to the C# events.
 * Calls must come in pairs: BehaviourDisabler keeps the enemy switched off until the stop.
 */
namespace Fenholt.Enemies;

/// <summary>An enemy that comes out of a grave.</summary>
public sealed class EmittableObject : Component
{
    public readonly SceneEvent emissionAnimationStarted = [];
    public readonly SceneEvent emissionAnimationStopped = [];

    public SortingGroup SortingGroup { get; set; } = null!;
    public EmissionAnimatorController EmissionAnimatorController { get; set; } = null!;

    /// <summary>
    /// Differs from the scene event above only in its capital letter.
    /// </summary>
    public event Action? EmissionAnimationStarted;
    public event Action? EmissionAnimationStopped;

    public void StartEmissionAnimationEffects()
    {
        emissionAnimationStarted.Invoke();
        EmissionAnimationStarted?.Invoke();
    }

    public void StopEmissionAnimationEffects()
    {
        emissionAnimationStopped.Invoke();
        EmissionAnimationStopped?.Invoke();
    }
}
