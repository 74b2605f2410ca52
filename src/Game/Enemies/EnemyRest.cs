namespace Fenholt.Enemies;

/// <summary>Draws breath between two blows or shots.</summary>
public abstract class EnemyRest : State
{
    readonly Timer _restTimer = new();

    public float RestTime { get; private set; }

    /// <summary>How long the weapon needs.</summary>
    protected abstract float Pause { get; }
    protected abstract State Next { get; }

    public override void RunOnStart()
    {
        RestTime = Pause;
        _restTimer.Restart();
    }

    public override State? RunCurrentState()
    {
        _restTimer.Evaluate(World.Time.Delta);
        return _restTimer.ElapsedTime < RestTime ? this : Next;
    }
}
