using Fenholt.Meta;

namespace Fenholt.Scenes;

/// <summary>A zone counts as chosen from the press on it until it is tapped or left.</summary>
public sealed class MapTap : Component, IPointerDown, IPointerExit
{
    public required MapManager map;
    public required MapZone zone;

    public void OnPointerDown(PointerEvent pointer) => map.Selected(zone);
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
