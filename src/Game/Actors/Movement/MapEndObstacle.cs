namespace Fenholt.Actors;

/// <summary>Keeps the ends of the map at a fixed distance from the outermost walls.</summary>
public sealed class MapEndObstacle : Component
{
    public required Collider leftObstacle;
    public required Collider rightObstacle;
    public float positionRange = 50;

    GameManager _gameManager = null!;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    protected override void OnFirstRun() => StartRoutine(FollowWalls());

    IEnumerator<Wait> FollowWalls()
    {
        // Buildings register themselves in the first frame.
        yield return Wait.NextFrame;
        _gameManager.structures.leftSide.onLastActiveBarricadeChanged += barricade => Place(leftObstacle, barricade, -positionRange);
        _gameManager.structures.rightSide.onLastActiveBarricadeChanged += barricade => Place(rightObstacle, barricade, positionRange);
        Place(leftObstacle, _gameManager.LastLeftBase, -positionRange);
        Place(rightObstacle, _gameManager.LastRightBase, positionRange);
    }

    /// <summary>If there is no wall left, the end stays where it is.</summary>
    static void Place(Collider obstacle, Component? wall, float beyond)
    {
        if (wall.Alive()) obstacle.Position = wall.Position + new Vector3(beyond, 0, 0);
    }
}
