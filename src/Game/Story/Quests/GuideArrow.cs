namespace Fenholt.Story;

/// <summary>An arrow, drawn to the right. It hangs above a place in the world, or shows from its own place on the screen to which side the place is.</summary>
public sealed class GuideArrow(UIRect picture, Canvas canvas)
{
    const float Down = -90;

    /// <summary>The position of its layout.</summary>
    readonly Vector2 _place = picture.AnchoredPosition;

    /// <summary>Moves up if a speech or a text is in the way.</summary>
    public void HangOver(Vector3 place, float size = 1)
    {
        var seen = canvas.FromWorld(place);
        var free = OverlapGuard.Over(canvas, Rect.Around(new(seen.X, seen.Y), picture.Rect.Size * size)).Center;
        picture.Transform.Position = new(free.X, free.Y, 0);
        (picture.Transform.LocalAngle, picture.Transform.LocalScale) = (Down, new(size, size, 1));
    }

    /// <param name="changesSides">Whether it moves to the other edge of the screen for places on the right.</param>
    public void PointAside(bool left, bool changesSides = false)
    {
        picture.AnchoredPosition = changesSides && !left ? _place with { X = -_place.X } : _place;
        (picture.Transform.LocalAngle, picture.Transform.LocalScale) = (0, new(left ? -1 : 1, 1, 1));
    }
}
