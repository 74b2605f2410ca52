namespace Fenholt.Story;

/// <summary>An arrow, drawn to the right. It hangs over a place of the world, or shows from its own place on the screen on which side that is.</summary>
public sealed class GuideArrow(UIRect picture, Canvas canvas)
{
    const float Down = -90;

    /// <summary>Where it is laid out.</summary>
    readonly Vector2 _place = picture.AnchoredPosition;

    /// <summary>Higher, where somebody speaks or something stands to read.</summary>
    public void HangOver(Vector3 place, float size = 1)
    {
        var seen = canvas.FromWorld(place);
        var free = ElbowRoom.Over(canvas, Rect.Around(new(seen.X, seen.Y), picture.Rect.Size * size)).Center;
        picture.Transform.Position = new(free.X, free.Y, 0);
        (picture.Transform.LocalAngle, picture.Transform.LocalScale) = (Down, new(size, size, 1));
    }

    /// <param name="changesSides">It is laid out on the left, and stands at the other edge for what lies there.</param>
    public void PointAside(bool left, bool changesSides = false)
    {
        picture.AnchoredPosition = changesSides && !left ? _place with { X = -_place.X } : _place;
        (picture.Transform.LocalAngle, picture.Transform.LocalScale) = (0, new(left ? -1 : 1, 1, 1));
    }
}
