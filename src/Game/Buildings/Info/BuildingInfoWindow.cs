namespace Fenholt.Buildings;

/// <summary>Tells what a building is and what it is good for. The game waits meanwhile.</summary>
public sealed class BuildingInfoWindow : Component
{
    public required SceneObject window;
    public required Label buildingName;
    public Label? purpose;
    public required BuildingIcon buildingIcon;

    /// <summary>One for each level of each kind.</summary>
    public List<BuildingIconConfig> iconBuildingsVisuals = [];

    /// <summary>The key that has opened the window presses it, too.</summary>
    public required Button back;

    public void Setup(Building building)
    {
        var level = Math.Max(building.level, 1);
        if (iconBuildingsVisuals.FindLast(entry => entry.building_id == building.buildingTypeID && entry._level <= level) is not { } visual)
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
        UseKey.Open(this, back.onClick.Invoke);
    }

    public void Close()
    {
        World.Time.Release(this);
        window.SetActive(false);
        UseKey.Close(this);
    }
}
