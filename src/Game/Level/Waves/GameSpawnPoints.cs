/*
 * Works out the left and right spawn points and writes them to the WaveMaster. One strategy
 * measures from the outermost walls, the other can put the hero in the place of a wall or base
 * that he has passed. Neither keeps results between calls, so the points move only when
 * ChangePosition is called again.
 */
namespace Fenholt.Level;

/// <summary>Places the two points where waves appear.</summary>
public interface IGameSpawnPointsStrategy
{
    void ChangePosition(WaveMaster waveMaster, GameManager gameManager, Player player);
}

/// <summary>A fixed distance beyond the outermost walls.</summary>
public sealed class GameSpawnPointsToBarricade : IGameSpawnPointsStrategy
{
    static readonly Vector3 s_distance = new(50, 0, 0);

    public void ChangePosition(WaveMaster waveMaster, GameManager gameManager, Player player)
    {
        var (left, right) = (gameManager.LastLeftBuildingBarricade, gameManager.LastRightBuildingBarricade);
        // A side without a wall is measured from its base: a wall at x = -30 gives -80, and with
        // no wall a base at 0 gives -50.
        waveMaster.SetLeftWavePoint((left.IsSet() ? left : gameManager.LastLeftBase.Position) - s_distance);
        waveMaster.SetRightWavePoint((right.IsSet() ? right : gameManager.LastRightBase.Position) + s_distance);
    }
}

/// <summary>Beyond the hero, on the side on which he has left the defended area.</summary>
public sealed class GameSpawnPointsToPlayer(float distanceFromObject) : IGameSpawnPointsStrategy
{
    readonly Vector3 _distance = new(distanceFromObject, 0, 0);

    public void ChangePosition(WaveMaster waveMaster, GameManager gameManager, Player player)
    {
        var (left, right) = (gameManager.LastLeftBuildingBarricade, gameManager.LastRightBuildingBarricade);
        var (leftBase, rightBase) = (gameManager.LastLeftBase.Position, gameManager.LastRightBase.Position);
        var hero = player.Position;
        switch (left.IsSet(), right.IsSet())
        {
            case (true, true):
                Place(left, right);
                break;
            case (true, false):
                // With the wall at -20, the right base at 10, the hero at 35 and a distance of 50,
                // the points are -70 and 85.
                Place(hero.X < left.X ? hero : left, hero.X >= rightBase.X ? hero : rightBase);
                break;
            case (false, true):
                Place(hero.X < leftBase.X ? hero : leftBase, hero.X > right.X ? hero : right);
                break;
            default:
                // Without walls, a hero between the two bases matches neither test, and the points
                // stay where they were.
                if (hero.X > rightBase.X) Place(leftBase, hero);
                else if (hero.X < leftBase.X) Place(hero, rightBase);
                break;
        }

        void Place(Vector3 leftmost, Vector3 rightmost)
        {
            waveMaster.SetLeftWavePoint(leftmost - _distance);
            waveMaster.SetRightWavePoint(rightmost + _distance);
        }
    }
}

/// <summary>
/// The squared length is tested, so the limit is 0.00001 from the origin. A wall exactly at the
/// origin would count as not set.
/// </summary>
static class BarricadePosition
{
    /// <summary>GameManager returns zero while no wall has been started on that side.</summary>
    public static bool IsSet(this Vector3 position) => position.LengthSquared() > 1e-10f;
}
