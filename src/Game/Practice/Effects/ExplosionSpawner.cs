namespace Fenholt.Practice;

/// <summary>Raises its event at the start and after every interval.</summary>
public sealed class ExplosionSpawner : Component
{
    public float spawnInterval = 1;
    public readonly SceneEvent caller = [];

    protected override void OnFirstRun() => StartRoutine(Call());

    IEnumerator<Wait> Call()
    {
        while (true)
        {
            caller.Invoke();
            yield return Wait.Seconds(spawnInterval);
        }
    }
}
