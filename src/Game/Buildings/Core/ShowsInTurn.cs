/*
 * Switches on a list of objects with a pause after each one. AdvanceLevel starts the routine
 * ShowAll, which activates an object, punches its scale and waits before the next.
 */
namespace Fenholt.Buildings;

/// <summary>Shows its objects one after another as soon as the level is reached.</summary>
public class ShowsInTurn : Component
{
    static readonly Vector3 s_arrival = new(0.1f, 0.25f, 0);

    public SceneObject[] _levelObjects = [];

    public float _waitBetweenStrcutures;

    public bool LevelEnabled { get; private set; }

    public void AdvanceLevel()
    {
        // Later calls must not start a second routine over the same objects.
        if (LevelEnabled) return;
        LevelEnabled = true;
        StartRoutine(ShowAll());
    }

    IEnumerator<Wait> ShowAll()
    {
        foreach (var thing in _levelObjects)
        {
            thing.SetActive(true);
            thing.Transform.PunchScale(s_arrival, 0.5f, vibrato: 3);
            yield return Wait.Seconds(_waitBetweenStrcutures);
        }
    }
}
