/*
 * Times a rest from the moment the state is entered, then hands over to the Next of the subclass.
 */
namespace Fenholt.Enemies;

/// <summary>The pause between two attacks.</summary>
public abstract class EnemyRest : State
{
    readonly Timer _restTimer = new();

    public float RestTime { get; private set; }

    /// <summary>Seconds between two attacks.</summary>
    protected abstract float Pause { get; }
    protected abstract State Next { get; }

    public override void RunOnStart()
    {
        // Read once per entry, so a Pause that varies cannot change the length of a rest already
        // begun.
        RestTime = Pause;
        _restTimer.Restart();
    }

    public override State? RunCurrentState()
    {
        _restTimer.Evaluate(World.Time.Delta);
        return _restTimer.ElapsedTime < RestTime ? this : Next;
    }
}
