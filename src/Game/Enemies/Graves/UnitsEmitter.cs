/*
 * Runs one routine that creates the queued enemies at spawnPoint, lets each climb by
 * emissionAnimation and then releases it. IsEmissionRun stays true until the pause after the last
 * enemy is over or StopEmission is called. _climber is the enemy still on its way up, and Release
 * sets it to null.
 */
namespace Fenholt.Enemies;

/// <summary>Sends out its enemies one after another.</summary>
public sealed class UnitsEmitter : Component
{
    public float startEmissionDelay = 0.3f;
    public float delayBetweenObjectsSpawn = 2;
    public required Transform spawnPoint;
    public required EmissionAnimation emissionAnimation;
    public Template[] EmittingObjectsQueue { get; set; } = [];

    Routine? _emissionProcess;
    Routine? _climb;
    EmittableObject? _climber;

    public bool IsEmissionRun { get; private set; }

    public void StartEmission()
    {
        TryStopEmissionRoutine();
        IsEmissionRun = true;
        _emissionProcess = StartRoutine(Emit());
    }

    public void StopEmission()
    {
        TryStopEmissionRoutine();
        IsEmissionRun = false;
    }

    IEnumerator<Wait> Emit()
    {
        yield return Wait.Seconds(startEmissionDelay);
        foreach (var template in EmittingObjectsQueue)
        {
            _climber = Object.Scene!.Create(template, spawnPoint.Position, parent: spawnPoint.Parent).Require<EmittableObject>();
            _climber.StartEmissionAnimationEffects();
            _climb = StartRoutine(emissionAnimation.StartAniamtion(_climber));
            yield return Wait.For(_climb);
            Release();
            yield return Wait.Seconds(delayBetweenObjectsSpawn);
        }
        _emissionProcess = null;
        IsEmissionRun = false;
    }

    void TryStopEmissionRoutine()
    {
        _emissionProcess?.Stop();
        _emissionProcess = null;
        // The climb is a routine of its own, so it is stopped separately from Emit.
        _climb?.Stop();
        // An enemy caught halfway is put at its goal and released, so that it does not remain
        // stuck in the ground. One that is already gone needs neither.
        if (!_climber.Alive()) return;
        emissionAnimation.Finish(_climber);
        Release();
    }

    void Release()
    {
        var risen = _climber!;
        _climber = null;
        risen.StopEmissionAnimationEffects();
        if (risen.Object.GetBelow<EnemyAIBehaviourModifier>() is { } guide) guide.Enabled = true;
        risen.Transform.SetParent(null);
    }
}
