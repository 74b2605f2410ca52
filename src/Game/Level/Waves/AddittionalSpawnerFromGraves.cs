/*
 * Puts extra single enemies into randomly picked waves at nightfall and takes them out by day or
 * when the component is disabled. SpawnAdditions calls AddSpawnCounts for each grave, which
 * changes the lists of the waves themselves and notes each addition in _configs. Revert works from
 * these notes, so an enemy added without one would stay in its wave.
 */
namespace Fenholt.Level;

/// <summary>From the fourth night on, each grave on the map adds enemies to the waves that are still to come.</summary>
public sealed class AddittionalSpawnerFromGraves : Component
{
    /// <summary>
    /// Compared with dayTime.D, which counts from 0, so 3 is the fourth day.
    /// </summary>
    const int FirstDay = 3;
    const float WaitBetweenEnemies = 3;

    public required GravesSpawner graveSpawner;
    public required WaveList waveList;
    public int zombieCount = 1;
    public int juggernautCount = 1;
    public string zombie = "zombie";
    public string juggernaut = "juggernaut";

    readonly List<(WaveConfig Wave, WaveEnemies Added)> _configs = [];
    DayNightCycle _dayCycle = null!;

    [Inject]
    public void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    protected override void OnFirstRun()
    {
        DayNightCycle.onNight += SpawnAdditions;
        DayNightCycle.onDay += Revert;
    }

    protected override void OnDisabled()
    {
        DayNightCycle.onNight -= SpawnAdditions;
        DayNightCycle.onDay -= Revert;
        Revert();
    }

    public void SpawnAdditions()
    {
        if (_dayCycle.dayTime.D < FirstDay || !CheckActiveGraves()) return;
        foreach (var grave in graveSpawner.InstantiatedGraves)
        {
            if (grave.graveType == GraveType.ZombieGrave) AddSpawnCounts(zombieCount, zombie);
            else AddSpawnCounts(juggernautCount, juggernaut);
        }
    }

    /// <summary>Removes the added enemies from the waves.</summary>
    public void Revert()
    {
        // The wave is held by reference, so this also reaches waves that have already left the
        // wave list.
        foreach (var (wave, added) in _configs) wave.enemyList.Remove(added);
        _configs.Clear();
    }

    public bool CheckActiveGraves() => graveSpawner.InstantiatedGraves.Exists(static grave => grave.Object.ActiveInHierarchy);

    public void AddSpawnCounts(int count, string enemy)
    {
        for (var i = 1; i <= count && waveList.Waves.Count > 0; i++)
        {
            var wave = World.Random.Pick(waveList.Waves);
            // The delay grows with the length of the wave, so additions are spread out: with 4
            // entries in the wave and i = 3, it is 3 * (4 + 3) = 21.
            var added = new WaveEnemies(enemy, count: 1, waitBetweenEnemyTypes: WaitBetweenEnemies * (wave.enemyList.Count + i));
            wave.enemyList.Add(added);
            _configs.Add((wave, added));
        }
    }
}
