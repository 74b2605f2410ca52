namespace Fenholt.Scenes;

/// <summary>Selects a zone from the press on it until the release. It must come after the button, whose action needs the selected zone.</summary>
public sealed class MapTap : Component, IPointerDown, IPointerClick, IPointerExit
{
    public required MapManager map;
    public required MapZone zone;

    public void OnPointerDown(PointerEvent pointer) => map.Selected(zone);
    public void OnPointerClick(PointerEvent pointer) => Leave();
    public void OnPointerExit(PointerEvent pointer) => Leave();

    public void Tap()
    {
        map.LoadScene();
        Leave();
    }

    void Leave()
    {
        if (map.ButtonSelected) map.Deselected(zone);
    }
}
