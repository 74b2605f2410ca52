/*
 * Polls a state machine each frame and, 1.5 seconds after finding it inactive or disabled,
 * deactivates its own object.
 */
namespace Fenholt.Practice;

/// <summary>Removes a zombie once its state machine is disabled.</summary>
public sealed class ZombieDieChecker : Component
{
    const float TimeToVanish = 1.5f;

    public required StateManager zombieStateManager;

    bool _checkerBegin;

    protected override void OnFrame()
    {
        if (_checkerBegin || zombieStateManager.IsActiveAndEnabled) return;
        _checkerBegin = true;
        Delay(TimeToVanish, () =>
        {
            Object.SetActive(false);
            // Cleared so that the check works again if the object is reactivated.
            _checkerBegin = false;
        });
    }
}
