namespace Fenholt.Story;

/// <summary>Turns the character to a hero in front of him, and back to the fire afterwards.</summary>
public sealed class TurnsToHero : Component
{
    /// <summary>A hero who is closer than this is on neither side.</summary>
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
