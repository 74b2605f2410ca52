namespace Fenholt.Units;

/// <summary>The player chooses between two upgrades.</summary>
public sealed class SelectionState : State
{
    public GameplayState gameplayState = null!;

    PlayerControls _controls = null!;
    UpgradesManager _upgradeMag = null!;

    [Inject]
    void Construct(PlayerControls controls, UpgradesManager upgradeMag) => (_controls, _upgradeMag) = (controls, upgradeMag);

    public override void RunOnStart() => gameplayState.playerMovement.Stop();

    public override State? RunCurrentState()
    {
        if (_controls.Use.Pressed) InputEvents.OnUse?.Invoke();
        if (!_upgradeMag.SelectionProccess) return gameplayState;
        _upgradeMag.Navigate();
        return this;
    }
}
