namespace Fenholt.Actors;

/// <summary>Lets a character fall to its ground level.</summary>
public sealed class Fall : Component
{
    const float Slack = 0.01f;
    const float StepsASecond = 60;

    public readonly SceneEvent onFallStart = [];
    public SceneEvent OnFallEnd { get; } = [];

    /// <summary>The distance that it falls in a sixtieth of a second.</summary>
    public float step = 0.5f;

    public void FallDown() => StartRoutine(DropToGround());

    IEnumerator<Wait> DropToGround()
    {
        var ground = Require<Movement>().YOffset;
        onFallStart.Invoke();
        while (Position.Y - ground >= step + Slack)
        {
            Position = Position with { Y = MathF.Max(Position.Y - step * StepsASecond * World.Time.Delta, ground) };
            yield return Wait.NextFrame;
        }
        OnFallEnd.Invoke();
    }
}
