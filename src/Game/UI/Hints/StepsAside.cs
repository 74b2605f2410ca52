/*
 * Checks after each frame's updates whether the box covers something that OverlapGuard reports as
 * visible, and mirrors it to the other side if that is free. Each enabling starts again from the
 * side found at creation.
 */
namespace Fenholt.UI;

/// <summary>Opens a box on the other side of the screen, or moves it there, while it would cover texts or buttons in the world.</summary>
public sealed class StepsAside : Component
{
    public required DialogueAppearer box;

    UIRect _place = null!;
    Canvas _canvas = null!;
    float _home;
    bool _isSeen;

    protected override void OnCreated()
    {
        (_place, _canvas) = (Require<UIRect>(), Object.GetAbove<Canvas>()!);
        _home = _place.Pivot.X;
    }

    protected override void OnEnabled()
    {
        _isSeen = false;
        if (_place.Pivot.X != _home) ChangeSides();
    }

    protected override void OnLateFrame()
    {
        var (from, to) = (Transform.PointToWorld(new(_place.Rect.Min, 0)), Transform.PointToWorld(new(_place.Rect.Max, 0)));
        // A box from 200 to 500 would land on -500 to -200. If both sides are taken, it stays.
        if (IsTaken(from.X, to.X) && !IsTaken(-to.X, -from.X))
        {
            if (_isSeen) box.Reopen(ChangeSides);
            else ChangeSides();
        }
        _isSeen = true;

        bool IsTaken(float left, float right) => OverlapGuard.IsTaken(_canvas, Rect.Between(new(left, from.Y), new(right, to.Y)));
    }

    void ChangeSides()
    {
        // Pivot X 0 with position (40, 10) becomes pivot X 1 with (-40, 10); a second call
        // restores both.
        var mirrored = _place.AnchoredPosition * new Vector2(-1, 1);
        _place.AnchorMin = _place.AnchorMax = _place.Pivot = _place.Pivot with { X = 1 - _place.Pivot.X };
        _place.AnchoredPosition = mirrored;
    }
}
