namespace Fenholt.Startup;

/// <summary>The way that leads through one level; it ends where the next one's begins.</summary>
public sealed class LoadScreenMCSteps(params Transform[] steps)
{
    public int StepsCount => steps.Length;

    public Vector3 GetPosition(int step) => steps[step].Position;
}
