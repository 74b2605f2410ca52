namespace Fenholt.UI;

/// <summary>Scrolls a list so that keys and gamepad can always reach the next one.</summary>
public sealed class FollowSelection : Component
{
    const float Seconds = 0.2f;

    public required ScrollView view;

    Selectable? _last;

    protected override void OnFrame()
    {
        var now = World.Interface.Selection.Now;
        // A press of the pointer selects, too: nothing must run away from under it.
        if (now == _last || World.Input.IsHeld(Key.MouseLeft)) return;
        _last = now;
        if (now is null || view.Hidden <= 0 || now.Object.GetAbove<ScrollView>() != view) return;
        var place = -view.Content.Transform.PointToLocal(now.Position).Y;
        view.Content.AnchoredYTo(Math.Clamp(place - Object.Require<UIRect>().Height / 2, 0, view.Hidden), Seconds).Unscaled();
    }
}
