using Fenholt.Level;

namespace Fenholt.Graves;

/// <summary>An enemy that comes out of a grave, and what goes with it.</summary>
public sealed class EmittableObject : Component
{
    public readonly SceneEvent emissionAnimationStarted = [];
    public readonly SceneEvent emissionAnimationStopped = [];

    public SortingGroup sortingGroup = null!;
    public EmissionAnimatorController emissionAnimatorController = null!;

    public SortingGroup SortingGroup => sortingGroup;
    public EmissionAnimatorController EmissionAnimatorController => emissionAnimatorController;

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

/// <summary>Starts the climb; the figure stays hidden until it has taken the pose.</summary>
public sealed class EmissionAnimatorController : Component
{
    const float TimeToPose = 0.1f;

    public Animator animator = null!;
    public PictureRenderer spritesRoot = null!;
    public string emissionTriggerName = "StartEmission";

    public void StartEmission() => StartRoutine(Appear());

    IEnumerator<Wait> Appear()
    {
        spritesRoot.Enabled = false;
        animator.SetTrigger(emissionTriggerName);
        yield return Wait.Seconds(TimeToPose);
        spritesRoot.Enabled = true;
    }
}
