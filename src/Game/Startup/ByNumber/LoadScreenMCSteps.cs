namespace Fenholt.Startup;

/// <summary>The path through one level. It ends where the path of the next level begins.</summary>
public sealed class LoadScreenMCSteps(params Transform[] steps)
{
    public int StepsCount => steps.Length;

    public Vector3 GetPosition(int step) => steps[step].Position;
}
