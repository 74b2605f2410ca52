namespace Fenholt.Buildings;

/// <summary>What belongs together appears one after the other once it is reached.</summary>
public class ShowsInTurn : Component
{
    static readonly Vector3 s_arrival = new(0.1f, 0.25f, 0);

    public SceneObject[] _levelObjects = [];

    /// <summary>Seconds.</summary>
    public float _waitBetweenStrcutures;

    public bool LevelEnabled { get; private set; }

    public void AdvanceLevel()
    {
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
