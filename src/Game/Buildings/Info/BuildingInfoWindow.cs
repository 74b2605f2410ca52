namespace Fenholt.Buildings;

/// <summary>Tells what a building is and does.</summary>
public sealed class BuildingInfoWindow : Component
{
    public SceneObject window = null!;

    public void Setup(Building building)
    {
    }

    public void Open() => window.SetActive(true);
    public void Close() => window.SetActive(false);
}
