namespace Fenholt.UI;

/// <summary>A box opens at the other side of the screen, or goes there, while it would cover what the hero reads in the world.</summary>
public sealed class StepsAside : Component
{
    UIRect _place = null!;
    Canvas _canvas = null!;
    float _home;

    protected override void OnCreated()
    {
        (_place, _canvas) = (Require<UIRect>(), Object.GetAbove<Canvas>()!);
        _home = _place.Pivot.X;
    }

    protected override void OnEnabled()
    {
        if (_place.Pivot.X != _home) ChangeSides();
    }

    protected override void OnLateFrame()
    {
        var (from, to) = (Transform.PointToWorld(new(_place.Rect.Min, 0)), Transform.PointToWorld(new(_place.Rect.Max, 0)));
        if (ElbowRoom.IsTaken(_canvas, Rect.Between(new(from.X, from.Y), new(to.X, to.Y)))) ChangeSides();
    }

    void ChangeSides()
    {
        var mirrored = _place.AnchoredPosition * new Vector2(-1, 1);
        _place.AnchorMin = _place.AnchorMax = _place.Pivot = _place.Pivot with { X = 1 - _place.Pivot.X };
        _place.AnchoredPosition = mirrored;
    }
}
