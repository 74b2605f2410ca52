namespace Fenholt.Meta;

/// <summary>A button of any shape: clicks beside its corners' polygon do nothing.</summary>
public sealed class CustomButton : Component, IPointerClick, IPointerEnter, IPointerExit
{
    public readonly SceneEvent onClick = [];
    public readonly SceneEvent onPointerEnter = [];
    public readonly SceneEvent onPointerExit = [];

    /// <summary>In the element's own units, around its pivot.</summary>
    public Vector2[] polygon = [];

    public void OnPointerClick(PointerEvent eventData)
    {
        if (Covers(eventData.Point)) onClick.Invoke();
    }

    public void OnPointerEnter(PointerEvent eventData) => onPointerEnter.Invoke();
    public void OnPointerExit(PointerEvent eventData) => onPointerExit.Invoke();

    bool Covers(Vector2 point)
    {
        var local = Transform.PointToLocal(new Vector3(point, 0));
        var isInside = false;
        for (var (i, before) = (0, polygon.Length - 1); i < polygon.Length; before = i++)
        {
            var (a, b) = (polygon[i], polygon[before]);
            if (a.Y > local.Y != b.Y > local.Y && local.X < (b.X - a.X) * (local.Y - a.Y) / (b.Y - a.Y) + a.X) isInside = !isInside;
        }
        return isInside;
    }
}
