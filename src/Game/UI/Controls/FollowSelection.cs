namespace Fenholt.UI;

/// <summary>Scrolls a list to the element that is selected by keys or gamepad.</summary>
public sealed class FollowSelection : Component
{
    const float Seconds = 0.2f;

    public required ScrollView view;

    Selectable? _last;

    protected override void OnFrame()
    {
        var now = World.Interface.Selection.Now;
        if (now == _last) return;
        _last = now;
        // A mouse press or a closing window also selects an element. The list must not move away from the pointer then.
        if (World.Input.LastDevice == "Mouse" || now is null || view.Hidden <= 0 || now.Object.GetAbove<ScrollView>() != view) return;
        var (place, shownFrom) = (-view.Content.Transform.PointToLocal(now.Position).Y, view.Content.AnchoredPosition.Y);
        var (height, half) = (Object.Require<UIRect>().Height, now.Require<UIRect>().Height / 2);
        if (place - half >= shownFrom && place + half <= shownFrom + height) return;
        view.Content.AnchoredYTo(Math.Clamp(place - height / 2, 0, view.Hidden), Seconds).Unscaled();
    }
}
