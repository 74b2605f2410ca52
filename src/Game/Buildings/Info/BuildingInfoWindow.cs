namespace Fenholt.Buildings;

/// <summary>Explains a building. It closes when the hero moves.</summary>
public sealed class BuildingInfoWindow : Component
{
    public required SceneObject window;
    public required Label buildingName;
    public Label? purpose;
    public required BuildingIcon buildingIcon;

    /// <summary>One for each level of each kind.</summary>
    public List<BuildingIconConfig> iconBuildingsVisuals = [];

    /// <summary>The use key, which opens the window, also presses this button.</summary>
    public required Button back;

    Player _hero = null!;
    float _heroX;

    [Inject]
    void Construct(Player hero) => _hero = hero;

    protected override void OnFrame()
    {
        // Closed for the pause menu, which would otherwise open behind it.
        if (window.Active && (_hero.Position.X != _heroX || World.Time.IsPaused)) back.onClick.Invoke();
    }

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
        _heroX = _hero.Position.X;
        window.SetActive(true);
        UseKey.Open(this, back.onClick.Invoke, isWindow: true);
    }

    public void Close()
    {
        window.SetActive(false);
        UseKey.Close(this);
    }
}
