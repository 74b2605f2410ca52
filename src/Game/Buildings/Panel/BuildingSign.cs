namespace Fenholt.Buildings;

/// <summary>Shows the name of the building at which the hero stands and, before it is built, what it is used for.</summary>
public sealed class BuildingSign : Component
{
    /// <summary>The sign's position: above the buttons of a panel and the key beside them.</summary>
    static readonly Vector3 s_place = new(0, 1.65f, 0);

    public required WorldText buildingName;

    /// <summary>Explains the building, on a panel that slides in.</summary>
    public required Label purpose;
    public BottomPanelController? purposePanel;

    (BuildingActionsPanel? Panel, Building.State? State) _shown;
    GameManager _game = null!;

    [Inject]
    void Construct(GameManager game) => _game = game;

    /// <param name="panel">Null: the hero stands at no building, or fights.</param>
    public void Show(BuildingActionsPanel? panel)
    {
        var state = panel?.building.state;
        if ((panel, state) == _shown) return;
        _shown = (panel, state);
        Object.SetActive(panel is not null);
        purposePanel?.Want(this, state == Building.State.NotConstructed);
        if (panel is null) return;
        Position = panel.Position + s_place;
        buildingName.Phrase = panel.buildingName;
        if (state != Building.State.NotConstructed) return;
        purpose.Phrase = _game.structures.IsOutsideWalls(panel.building) ? Phrase.Of("build.outside") + "\n" + panel.purpose : panel.purpose;
    }
}
