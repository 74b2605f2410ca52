namespace Fenholt.Scenes;

/// <summary>A zone counts as chosen from the press on it until it is let go or left. It stands after whoever hears of the tap.</summary>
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
