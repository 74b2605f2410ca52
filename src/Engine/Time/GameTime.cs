namespace Fenholt.Engine;

/// <summary>
/// The world's clocks. Only <see cref="World.Step"/> advances them, so that tests control every wait. To pause the game, an owner holds the time. The
/// game continues when all owners have released it.
/// </summary>
public sealed class GameTime
{
    public const float PhysicsStep = 0.02f;
    public const float LongestFrame = 0.1f;

    readonly List<Held> _holds = [];
    float _frameDelta;

    public double Now { get; private set; }
    public double Unscaled { get; private set; }

    /// <summary>Real time, even if a frame takes longer than <see cref="LongestFrame"/>.</summary>
    public double Real { get; private set; }

    /// <summary>The game time of this frame. During a physics step, the length of the step.</summary>
    public float Delta { get; private set; }
    public float UnscaledDelta { get; private set; }
    public long Frame { get; private set; }

    /// <summary>Game time on the physics clock, which moves in whole steps.</summary>
    public double Physics { get; private set; }

    /// <summary>The time scale while there are no holds.</summary>
    public float BaseScale { get; set; } = 1;

    /// <summary>The smallest scale of all holds, or else the base scale. A change takes effect in the next frame.</summary>
    public float Scale
    {
        get
        {
            if (_holds.Count == 0) return BaseScale;
            var smallest = float.MaxValue;
            foreach (var hold in _holds) smallest = MathF.Min(smallest, hold.Scale);
            return smallest;
        }
    }

    public bool IsPaused => Scale == 0;

    public void Hold(object owner, float scale = 0)
    {
        Release(owner);
        _holds.Add(new Held(owner, scale));
    }

    public void Release(object owner)
    {
        for (var i = _holds.Count - 1; i >= 0; i--)
            if (_holds[i].Owner == owner)
                _holds.RemoveAt(i);
    }

    /// <summary>Removes all holds whose owners belong to a scene. Windows of the whole program keep theirs.</summary>
    public void ReleaseSceneHolds() =>
        _holds.RemoveAll(hold => hold.Owner is Component { Object.Scene: { } scene } && !scene.IsLasting);

    internal void BeginFrame(float seconds)
    {
        Frame++;
        Real += seconds;
        UnscaledDelta = MathF.Min(seconds, LongestFrame);
        Unscaled += UnscaledDelta;
        _frameDelta = UnscaledDelta * Scale;
        Now += _frameDelta;
        Delta = _frameDelta;
    }

    internal bool BeginPhysicsStep()
    {
        // Half a microsecond of tolerance: rounding in the sum of frame times must not lose a step.
        if (Physics + PhysicsStep > Now + 5e-7) return false;
        Physics += PhysicsStep;
        Delta = PhysicsStep;
        return true;
    }

    internal void EndPhysicsSteps() => Delta = _frameDelta;

    readonly record struct Held(object Owner, float Scale);
}
