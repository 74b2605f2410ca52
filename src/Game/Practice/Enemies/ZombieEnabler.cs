/*
 * Runs a routine on the first run that activates the listed objects in array order, 0.05 seconds
 * apart, so the tenth follows the first after about 0.45 seconds.
 */
namespace Fenholt.Practice;

/// <summary>Activates a row of zombies one after another.</summary>
public sealed class ZombieEnabler : Component
{
    const float Pause = 0.05f;

    public SceneObject[] zombiesToEnable = [];

    protected override void OnFirstRun() => StartRoutine(EnableAll());

    IEnumerator<Wait> EnableAll()
    {
        foreach (var zombie in zombiesToEnable)
        {
            zombie.SetActive(true);
            yield return Wait.Seconds(Pause);
        }
    }
}
