namespace Fenholt.Story;

/// <summary>Looks at the hero who stands before him, and at his fire again when he has gone.</summary>
public sealed class TurnsToHero : Component
{
    /// <summary>Whoever stands this close is on neither side.</summary>
    const float Beside = 0.3f;

    public required LightWeightSpotRange near;

    float _usual;
    Player _player = null!;

    [Inject]
    void Construct(Player player) => _player = player;

    protected override void OnCreated() => _usual = Transform.LocalScale.X;

    protected override void OnFrame()
    {
        var way = _player.Position.X - Position.X;
        if (!near.CollidedWithObstacle) Turn(_usual);
        else if (MathF.Abs(way) > Beside) Turn(MathF.Sign(way));
    }

    void Turn(float side)
    {
        if (Transform.LocalScale.X != side) Transform.LocalScale = new(side, 1, 1);
    }
}
