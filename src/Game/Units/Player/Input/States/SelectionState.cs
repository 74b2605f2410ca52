/*
 * Stops the hero, then runs the manager's Navigate on each pass until SelectionProccess turns
 * false and play resumes.
 */
namespace Fenholt.Units;

/// <summary>The player chooses between two upgrades.</summary>
public sealed class SelectionState : State, IHearsKeys
{
    public required GameplayState gameplayState;

    UpgradesManager _upgradeMag = null!;

    [Inject]
    void Construct(UpgradesManager upgradeMag) => _upgradeMag = upgradeMag;

    public override void RunOnStart() => gameplayState.playerMovement.Stop();

    public override State? RunCurrentState()
    {
        if (!_upgradeMag.SelectionProccess) return gameplayState;
        _upgradeMag.Navigate();
        return this;
    }

    public void Hear(PlayerControls keys)
    {
        // Raised directly instead of through UseKey.Press, so open pages and objects near the hero
        // do not get this press.
        if (keys.Use.Pressed) InputEvents.OnUse?.Invoke();
    }
}
