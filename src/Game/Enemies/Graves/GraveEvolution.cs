/*
 * Counts nights while enabled and, when enough have passed, starts one coroutine. It waits until
 * the camera no longer touches the place, spawns the next grave and only then destroys the old
 * one.
 */
namespace Fenholt.Enemies;

/// <summary>Replaces a grave by a stronger one after some nights, while it is out of view.</summary>
public sealed class GraveEvolution : Component
{
    const float CertainDeath = 2147483648;

    public int daysToEvolution = 4;
    public required Grave currentGrave;
    public required Template nextGraveTemplate;

    GravesSpawner _gravesSpawner = null!;
    SegmentProvider? _cameraSegmentProvider;
    int _evolutionCounter;
    bool _isEvolved;

    [Inject]
    public void Construct(GravesSpawner gravesSpawner)
    {
        _gravesSpawner = gravesSpawner;
        _cameraSegmentProvider = Object.Scene!.Find<Camera>()?.Object.GetBelow<SegmentProvider>();
        if (_cameraSegmentProvider is null)
            Log.Warning("The main camera has no segment provider: graves may spawn or evolve while the player is looking at them");
    }

    protected override void OnEnabled() => DayNightCycle.onNight += CountNight;
    protected override void OnDisabled() => DayNightCycle.onNight -= CountNight;

    void CountNight()
    {
        // With daysToEvolution at 4, nights one to three return here and the fourth goes on. The
        // flag stops later nights from starting a second coroutine while the first still waits.
        if (++_evolutionCounter < daysToEvolution || _isEvolved) return;
        _isEvolved = true;
        StartRoutine(EvolveUnseen());
    }

    IEnumerator<Wait> EvolveUnseen()
    {
        // Centre of the old grave but length of the new one, so that the whole of a longer
        // successor is out of view.
        var place = new Segment().SetupByCenter(
            currentGrave.SegmentProvider.GetSegment().Center,
            _gravesSpawner.SegmentOf(nextGraveTemplate).GetSegment().SegmentLength);
        while (_cameraSegmentProvider.Alive() && _cameraSegmentProvider.GetSegment().IsTouchedBy(place)) yield return Wait.EndOfFrame;
        // Comes before the old grave's end: if no place is found, the exception leaves the old
        // grave standing.
        Evolve(place.Center);
        currentGrave.DamageableObject.DealDamage(CertainDeath);
        currentGrave.Object.SetActive(false);
    }

    void Evolve(float x)
    {
        // The old grave still occupies its ground at this point, so its segment goes along as the
        // mask.
        List<SegmentProvider> mask = [currentGrave.SegmentProvider];
        if (!_gravesSpawner.TrySpawnGrave(nextGraveTemplate, x, mask) && !_gravesSpawner.TrySpawnGraveInRandomPosition(nextGraveTemplate, mask))
            throw new InvalidOperationException("It is not possible to place a new grave!");
    }
}
