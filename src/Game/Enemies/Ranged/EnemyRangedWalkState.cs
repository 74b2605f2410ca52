using Fenholt.Level;

namespace Fenholt.Characters.Enemies.Ranged.States;

/// <summary>Makes for the outermost wall of its side, and for the hero once the town hall has fallen.</summary>
public class EnemyRangedWalkState : State
{
    public EnemyRangedIdleState idleState = null!;
    public Movement movement = null!;

    GameManager _gameManager = null!;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    public override State? RunCurrentState()
    {
        movement.MoveTo(FindTarget(), freezeRotation: false);
        return idleState;
    }

    Vector3 FindTarget()
    {
        var townHall = _gameManager.townHallDefLine;
        if (!townHall.Alive() || !townHall.IsActiveAndEnabled) return _gameManager.Player.Position;
        return (Position.X < townHall.Position.X ? _gameManager.LastLeftBase : _gameManager.LastRightBase).Position;
    }
}
