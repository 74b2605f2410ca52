/*
 * Shovels a heap away stroke by stroke. Work starts a swing when the interval has passed, and the
 * ShovelHit event then calls ShakeSprite, which adds the progress, so a swing without a hit adds
 * none. The start registers that callback and takes the shovel; the stop undoes both.
 */
namespace Fenholt.Units;

/// <summary>Clears a heap with the shovel. Each stroke does some of the work.</summary>
public sealed class WorkerClearTrashState : HeapState
{
    const string ShovelHit = "ShovelHit";

    public required WorkerAnimationController anim;
    public required WorkerSpriteChanger spriteChanger;
    public required UltimateAnimationEvents animEvents;

    /// <summary>Work per stroke.</summary>
    public float gatherPower;
    public float shovelLengthOffset;

    /// <summary>Seconds between two strokes.</summary>
    public float gatherInterval;

    double _swingsFrom;

    protected override bool WaitsForPart => true;
    protected override float RestTime => 1;
    protected override float Distance => shovelLengthOffset;

    public override void RunOnStart()
    {
        base.RunOnStart();
        animEvents.AddCallback(ShovelHit, ShakeSprite);
        spriteChanger.ChangeWeaponToShovel();
    }

    public void ShakeSprite()
    {
        // A hit can come when there is no part to work on; it then counts for nothing.
        if (GatherResource is not { } part) return;
        // Each hit adds the full amount, without Delta, as the interval sets the pace.
        AddProgress(part, gatherPower);
        part.ShakeSprite();
        part.SwitchColor();
    }

    protected override void Work(GatherRes part)
    {
        anim.ClearTrash(true);
        if (World.Time.Now < _swingsFrom) return;
        // With an interval of 2, a swing at 10 holds back the next until 12.
        _swingsFrom = World.Time.Now + gatherInterval;
        anim.ShovelSwing();
    }

    protected override void Rest()
    {
        anim.ClearTrash(false);
        anim.UnswingShovel();
    }

    protected override void Stop()
    {
        animEvents.RemoveCallback(ShovelHit, ShakeSprite);
        spriteChanger.ChangeWeaponToFork();
        base.Stop();
    }
}
