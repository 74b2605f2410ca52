namespace Fenholt.Effects;

/// <summary>Moves sideways with the wind, and starts again at the end of its path.</summary>
public sealed class Drift : Component
{
    public required float speed;
    public required float from, to;

    protected override void OnFrame()
    {
        var place = Transform.LocalPosition;
        var x = place.X + speed * World.Time.Delta;
        if (x > to) x -= to - from;
        Transform.LocalPosition = place with { X = x };
    }
}
