/*
 * Adds at most one new woodcutter per day's try, at level start after Init has supplied the
 * services. The new unit is marked as a newcomer and, if a bonfire exists, walks there to stay.
 * The flag in the try data is the only memory of this, so a repeated start of the same try adds
 * nobody.
 */
namespace Fenholt.Units;

/// <summary>From the second day on, each day brings a woodcutter who sits down by the fire and waits for the hero.</summary>
public sealed class EveryDayWoodcutter
{
    const float Nearer = 5;

    public float woodcutterSpawnPos;
    public float spawnMaxOffset = 3;
    public StayPoint? bonfireStayPoint;

    Container _container = null!;
    GameManager _gameManager = null!;
    UnitsSpawner _unitsSpawner = null!;

    public void Init(Container container, GameManager gameManager, UnitsSpawner unitsSpawner) =>
        (_container, _gameManager, _unitsSpawner) = (container, gameManager, unitsSpawner);

    public void trySpawnNewWoodcutter(SetTryProgressData setTry)
    {
        if (setTry.day_num == 0 || setTry.woodcutter_spawned || _gameManager.Pigs.IsRecruitCapacityFull) return;
        // With a spawn position of 10 and an offset of 3, x falls between 12 and 18.
        var x = woodcutterSpawnPos + _container.World.Random.Range(-spawnMaxOffset, spawnMaxOffset) + Nearer;
        if (_unitsSpawner.CreateAndSpawnUnit(DataStrings.Units.woodcutter, x) is not { } woodcutter)
        {
            Log.Error("Every day Woodcutter spawn failed");
            return;
        }
        SendToFire(woodcutter);
        // Set only after success, so a failed creation leaves the try open for the next call.
        setTry.woodcutter_spawned = true;
    }

    void SendToFire(UnitObject woodcutter)
    {
        var newcomer = woodcutter.Object.Add<UnitObject_Inactive>();
        newcomer.Init(woodcutter);
        if (!bonfireStayPoint.Alive()) return;
        newcomer.SetDestination(bonfireStayPoint.Transform);
        newcomer.SetStayPoint(bonfireStayPoint);
    }
}
