namespace Fenholt.Enemies;

/// <summary>Flies over the town from end to end until a character is below.</summary>
public sealed class BatFlyState : State
{
    public required BatAttackState attackState;
    public required Movement movement;
    public required SpotRange spot;

    /// <summary>Distance from the town hall at which it turns back.</summary>
    public float roam;

    GameManager _gameManager = null!;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    public override void RunOnStart() => Fly();

    public override State? RunCurrentState()
    {
        if (spot.Contains<UnitObject>() || spot.Contains<Player>())
        {
            movement.FullStop();
            return attackState;
        }
        Fly();
        return this;
    }

    void Fly()
    {
        var way = _gameManager.TownHallDefLine.Position.X - movement.Position.X;
        var goesLeft = MathF.Abs(way) > roam ? way < 0 : movement.Transform.LocalScale.X < 0;
        if (goesLeft) movement.GoLeft();
        else movement.GoRight();
    }
}
