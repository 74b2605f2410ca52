/*
 * Chooses in every frame, by the hero's x, what the spawn points are measured from. DesideStrategy
 * compares him with the outermost bases, then has the model apply the wall strategy at once or
 * store the hero strategy, and the model's Update runs whatever is stored. OnCreated must have
 * built the model and the hero strategy before the first frame.
 */
namespace Fenholt.Level;

/// <summary>
/// Keeps the places where waves appear out of view: beyond the outermost walls, or beyond the hero
/// when he has left them.
/// </summary>
public sealed class SpawnPointsPositionController : Component
{
    public required WaveMaster gameWaveMaster;
    public float distanceFromPlayer = 50;

    readonly GameSpawnPointsToBarricade _pointsToBarricade = new();
    GameSpawnPointsToPlayer _pointsToPlayer = null!;
    SpawnPointsPositionModel _pointsModel = null!;
    GameManager _gameManager = null!;
    Player _player = null!;

    [Inject]
    public void Construct(GameManager gameManager, Player player) => (_gameManager, _player) = (gameManager, player);

    protected override void OnCreated()
    {
        // Built here because it needs the distance set on the component. The value is taken once,
        // so later changes to distanceFromPlayer have no effect.
        _pointsToPlayer = new GameSpawnPointsToPlayer(distanceFromPlayer);
        _pointsModel = new SpawnPointsPositionModel(gameWaveMaster, _player, _gameManager);
    }

    protected override void OnFrame()
    {
        DesideStrategy();
        _pointsModel.Update();
    }

    public void DesideStrategy()
    {
        var x = _player.Position.X;
        var (left, right) = (_gameManager.LeftDefenceLines.Count, _gameManager.RightDefenceLines.Count);
        // A side without defence lines sets no limit, but with no lines at all the hero counts as
        // outside. With lines only on the left and the base there at -40, x = 100 is inside and x
        // = -41 is outside.
        var isInside = (right == 0 || x <= _gameManager.LastRightBase.Position.X)
            && (left == 0 || x >= _gameManager.LastLeftBase.Position.X)
            && left + right > 0;
        if (isInside) _pointsModel.SetInitializedStrategy(_pointsToBarricade);
        else _pointsModel.SetUpdatedStrategy(_pointsToPlayer);
    }
}

/// <summary>Applies one strategy at once, and another in every frame.</summary>
public sealed class SpawnPointsPositionModel(WaveMaster gameWaveMaster, Player player, GameManager gameManager)
{
    IGameSpawnPointsStrategy? _updatedStrategy;

    public void SetInitializedStrategy(IGameSpawnPointsStrategy strategy) => strategy.ChangePosition(gameWaveMaster, gameManager, player);
    public void SetUpdatedStrategy(IGameSpawnPointsStrategy strategy) => _updatedStrategy = strategy;
    public void Update() => _updatedStrategy?.ChangePosition(gameWaveMaster, gameManager, player);
}
