namespace Fenholt.Engine;

/// <summary>
/// Its picture's shape cuts out the renderers that name it. Switched off it lets everything show.
/// </summary>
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
