namespace Fenholt.Effects;

/// <summary>The shadow of a flying character. It stays on the ground and gets smaller and paler with the height.</summary>
public sealed class ShadowBelow : Component
{
    public float ground;

    /// <summary>The height at which the shadow disappears.</summary>
    public float highest = 10;

    SpriteRenderer _shadow = null!;
    Vector3 _size;

    protected override void OnCreated() => (_shadow, _size) = (Require<SpriteRenderer>(), Transform.LocalScale);

    protected override void OnLateFrame()
    {
        var height = Transform.Parent!.Position.Y - ground;
        var share = Math.Clamp(1 - height / highest, 0, 1);
        Position = Position with { Y = ground };
        Transform.LocalScale = _size * (0.5f + share / 2);
        _shadow.Color = Color.White.WithAlpha(share);
    }
}
