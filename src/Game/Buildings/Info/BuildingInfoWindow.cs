namespace Fenholt.Buildings;

/// <summary>Tells what a building is and what it is good for. The game waits meanwhile.</summary>
public sealed class BuildingInfoWindow : Component
{
    public SceneObject window = null!;
    public Label buildingName = null!;
    public Label? purpose;
    public BuildingIcon buildingIcon = null!;

    /// <summary>One for each level of each kind.</summary>
    public List<BuildingIconConfig> iconBuildingsVisuals = [];

    /// <summary>The key that has opened the window presses it, too.</summary>
    public Button? back;

    PlayerControls? _controls;
    bool _isLeaving;

    [Inject(Optional = true)]
    void Construct(PlayerControls? controls) => _controls = controls;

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

    protected override void OnFrame()
    {
        // A frame later, or the same press would open it again.
        if (_isLeaving) back?.onClick.Invoke();
        _isLeaving = !_isLeaving && window.Active && _controls is { Use.Pressed: true };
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
