namespace Fenholt.Places;

/// <summary>Releases the zombies that the vampires keep behind a gate.</summary>
public sealed class ZombieSpawner : Component
{
    const float ToGate = 1, BetweenZombies = 0.5f;

    public int _zombieCount;
    public required AudioManager zombieAudioManager;
    public required AudioPool zombieCryAudioPool;
    public required Animator dungeonAnimator;
    public required Template zombie;

    /// <summary>The place in front of the gate to which the zombies walk.</summary>
    public required Transform zombieMovePoint;
    public float _zombieKillDelay = 0.5f;

    readonly List<Enemy> _spawnedZombies = [];
    Container _container = null!;
    Routine? _spawnZombiesRoutine;

    [Inject]
    void Construct(Container container) => _container = container;

    public void ReleaseZombies()
    {
        dungeonAnimator.SetBool("ForceDoor", true);
        _spawnZombiesRoutine = StartRoutine(Release());
    }

    /// <summary>Kills the zombies one after another when their vampires are dead.</summary>
    public void KillZombies()
    {
        _spawnZombiesRoutine?.Stop();
        _spawnZombiesRoutine = null;
        StartRoutine(Kill());
    }

    /// <summary>Removes all zombies, because the gate is closed again.</summary>
    public void RemoveZombies()
    {
        _spawnZombiesRoutine?.Stop();
        _spawnZombiesRoutine = null;
        foreach (var zombie in _spawnedZombies)
            if (zombie.Alive())
                zombie.Object.Destroy();
        _spawnedZombies.Clear();
    }

    IEnumerator<Wait> Release()
    {
        yield return Wait.Seconds(ToGate);
        for (var i = 0; i < _zombieCount; i++)
        {
            zombieAudioManager.PlayAudio(zombieCryAudioPool);
            _spawnedZombies.Add(_container.Create(zombie, zombieMovePoint.Position, parent: Transform).Require<Enemy>());
            yield return Wait.Seconds(BetweenZombies);
        }
        _spawnZombiesRoutine = null;
    }

    IEnumerator<Wait> Kill()
    {
        foreach (var fallen in _spawnedZombies.ToArray())
        {
            if (!fallen.Alive() || fallen.Health <= 0) continue;
            fallen.SetHealth(0);
            fallen.CheckHealth();
            yield return Wait.Seconds(_zombieKillDelay);
        }
        _spawnedZombies.Clear();
    }
}
