namespace Fenholt.Practice;

/// <summary>Calls at once, and again after every interval.</summary>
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
