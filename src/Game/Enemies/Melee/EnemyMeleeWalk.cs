using Fenholt.Level;

namespace Fenholt.Characters.Enemies.Melee.States;

/// <summary>Makes for the town hall, and for the hero once it has fallen.</summary>
public abstract class EnemyMeleeWalk : State
{
    public Movement movement = null!;

    GameManager _gameManager = null!;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    public override void RunOnStart() => WalkToTown();

    public override State? RunCurrentState()
    {
        WalkToTown();
        return this;
    }

    void WalkToTown()
    {
        var townHall = _gameManager.townHallDefLine;
        var target = townHall.Alive() && townHall.IsActiveAndEnabled ? townHall.Position : _gameManager.Player.Position;
        movement.MoveTo(target, freezeRotation: false);
    }
}

/// <summary>Waits in its dungeon until somebody leads it.</summary>
public class EnemyMeleeWalkDungeon : EnemyMeleeWalk
{
    public override void RunOnStart() { }
    public override State? RunCurrentState() => this;
}
