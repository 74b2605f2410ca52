namespace Fenholt.Meta;

/// <summary>A button of any shape. Clicks outside its polygon are ignored.</summary>
public sealed class CustomButton : Component, IPointerClick, IPointerEnter, IPointerExit
{
    public readonly SceneEvent onClick = [];
    public readonly SceneEvent onPointerEnter = [];
    public readonly SceneEvent onPointerExit = [];

    /// <summary>In the units of the element, relative to its pivot.</summary>
    public Vector2[] polygon = [];

    public void OnPointerClick(PointerEvent eventData) => onClick.Invoke();
    public void OnPointerEnter(PointerEvent eventData) => onPointerEnter.Invoke();
    public void OnPointerExit(PointerEvent eventData) => onPointerExit.Invoke();

    protected override void OnCreated() => Require<Image>().HitShape = polygon;
}
