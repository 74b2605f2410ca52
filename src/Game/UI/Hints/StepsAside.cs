namespace Fenholt.UI;

/// <summary>A box of the screen changes to the other side while it would cover what the hero reads in the world.</summary>
public sealed class StepsAside : Component
{
    UIRect _place = null!;
    Canvas _canvas = null!;

    protected override void OnCreated() => (_place, _canvas) = (Require<UIRect>(), Object.GetAbove<Canvas>()!);

    protected override void OnLateFrame()
    {
        var (from, to) = (Transform.PointToWorld(new(_place.Rect.Min, 0)), Transform.PointToWorld(new(_place.Rect.Max, 0)));
        if (!ElbowRoom.IsTaken(_canvas, Rect.Between(new(from.X, from.Y), new(to.X, to.Y)))) return;
        var mirrored = _place.AnchoredPosition * new Vector2(-1, 1);
        _place.AnchorMin = _place.AnchorMax = _place.Pivot = _place.Pivot with { X = 1 - _place.Pivot.X };
        _place.AnchoredPosition = mirrored;
    }
}
