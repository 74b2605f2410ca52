/*
 * Starts a timer on the first run and advances it by each frame's duration.
 */
namespace Fenholt.Developer;

public sealed class TestTimedAction : Component
{
    public readonly Timer testTimer = new();

    protected override void OnFirstRun() => testTimer.Start();
    protected override void OnFrame() => testTimer.Evaluate(World.Time.Delta);
}
