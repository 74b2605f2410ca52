/*
 * Each late frame, works out where the element would lie at its original height, compares that
 * with the open box, and places it either there or just under the box.
 */
namespace Fenholt.UI;

/// <summary>Moves down while a box is open that would cover it.</summary>
public sealed class StaysBelow : Component
{
    const float Gap = 16;

    public required UIRect box;

    UIRect _place = null!;
    float _home;

    protected override void OnCreated() => _home = (_place = Require<UIRect>()).AnchoredPosition.Y;

    protected override void OnLateFrame()
    {
        // Without this correction, an element already moved away would no longer overlap, jump
        // back and flicker.
        var moved = (_home - _place.AnchoredPosition.Y) * Transform.Scale.Y;
        var (top, bottom) = (HeightOf(_place, _place.Rect.Max) + moved, HeightOf(_place, _place.Rect.Min) + moved);
        var (boxTop, boxBottom) = (HeightOf(box, box.Rect.Max), HeightOf(box, box.Rect.Min));
        var isCovered = box.Object.ActiveInHierarchy && bottom < boxTop && top > boxBottom;
        // With home 0, top 100, box bottom 60 and scale 2, Y becomes 0 - 40 / 2 - 16 = -36.
        _place.AnchoredPosition = _place.AnchoredPosition with { Y = isCovered ? _home - (top - boxBottom) / Transform.Scale.Y - Gap : _home };
    }

    static float HeightOf(UIRect rect, Vector2 corner) => rect.Transform.PointToWorld(new(corner, 0)).Y;
}
