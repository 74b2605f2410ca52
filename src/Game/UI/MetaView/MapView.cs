namespace Fenholt.UI;

/// <summary>Enlarges places on the map while the pointer is on them.</summary>
public sealed class MapView : Component
{
    const float Seconds = 0.25f;

    static readonly Vector2 s_grown = new(1.1f);

    public void ScaleAnimToUp(UIRect rect) => RectScale.DOUpScale(rect, Seconds, s_grown, Ease.InOutQuad);
    public void ScaleAnimToDown(UIRect rect) => RectScale.DODownScale(rect, Seconds, Vector2.One, Ease.InOutQuad);
}
