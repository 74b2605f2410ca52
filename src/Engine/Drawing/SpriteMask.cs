namespace Fenholt.Engine;

/// <summary>Limits the renderers that name it to the shape of its picture. When it is disabled, they show completely.</summary>
public sealed class SpriteMask : Component
{
    Mask? _shape;

    public string Picture { get; set; } = "";
    public Sprite? Sprite { get; set; }

    /// <summary>Shows what is outside the shape instead of what is inside.</summary>
    public bool Inverted { get; set; }

    internal Mask? Shape(in View view)
    {
        if (!IsActiveAndEnabled || Sprite is null) return null;
        if (_shape is null || _shape.Sprite != Sprite || _shape.Inverted != Inverted) _shape = new Mask(Sprite, Inverted);
        _shape.FromScreen = Surface.Of(Transform.ToWorld, view.ToScreen).FromScreen();
        return _shape;
    }

    internal override void JoinSystem(World world)
    {
        if (Picture.Length > 0) Sprite ??= world.Drawing.Art?.Sprite(Picture);
    }
}
