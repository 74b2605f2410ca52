namespace Fenholt.Units;

/// <summary>A door moves the hero, and the player has to wait.</summary>
public sealed class LocationTransitionState : State
{
    public GameplayState _gameplayState = null!;
    public required Player _player;

    public override State? RunCurrentState() => _player.Transitioning ? this : _gameplayState;
}
