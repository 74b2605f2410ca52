namespace Fenholt.Effects;

/// <summary>The black bars at the edges of the screen.</summary>
public sealed class ScreenBorders : Component
{
    List<Image> _borders = [];
    Tween?[] _resizes = [];

    protected override void OnCreated()
    {
        _borders = Object.GetAllBelow<Image>();
        _resizes = new Tween?[_borders.Count];
    }

    /// <param name="size">Added to the scale of their height. The animation also runs while the game is paused.</param>
    public void SetBorders(float size, float time)
    {
        for (var i = 0; i < _borders.Count; i++)
        {
            _resizes[i]?.Complete();
            var bar = _borders[i].Transform;
            _resizes[i] = bar.ScaleYTo(bar.LocalScale.Y + size, time).Unscaled();
        }
    }
}
