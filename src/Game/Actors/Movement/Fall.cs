namespace Fenholt.Actors;

/// <summary>Lets a character drop to its ground line.</summary>
public sealed class Fall : Component
{
    const float Slack = 0.01f;

    public readonly SceneEvent onFallStart = [];
    public readonly SceneEvent onFallEnd = [];

    /// <summary>The drop in one frame.</summary>
    public float step = 0.5f;

    public SceneEvent OnFallEnd => onFallEnd;

    public void FallDown() => StartRoutine(DropToGround());

    IEnumerator<Wait> DropToGround()
    {
        var ground = Require<Movement>().yOffset;
        onFallStart.Invoke();
        while (Position.Y > ground && MathF.Abs(Position.Y - ground) >= step + Slack)
        {
            Position -= new Vector3(0, step, 0);
            yield return Wait.NextFrame;
        }
        onFallEnd.Invoke();
    }
}
