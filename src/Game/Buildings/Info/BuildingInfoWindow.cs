namespace Fenholt.Buildings;

/// <summary>Tells what a building is and what it is good for. The game waits meanwhile.</summary>
public sealed class BuildingInfoWindow : Component
{
    public SceneObject window = null!;
    public Label buildingName = null!;
    public Label? purpose;
    public BuildingIcon buildingIcon = null!;
    public List<BuildingIconConfig> iconBuildingsVisuals = [];

    public void Setup(Building building)
    {
        if (iconBuildingsVisuals.Find(entry => entry.building_id == building.buildingTypeID) is not { } visual)
        {
            Log.Error($"BuildingInfoWindow does not have visual for building {building.buildingTypeID}");
            return;
        }
        buildingName.Phrase = visual.name;
        buildingIcon.SetVisual(visual);
        purpose?.Phrase = visual.description;
    }

    public void Open()
    {
        World.Time.Hold(this, 0);
        window.SetActive(true);
    }

    public void Close()
    {
        World.Time.Release(this);
        window.SetActive(false);
    }
}
