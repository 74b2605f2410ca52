namespace Fenholt.Buildings;

/// <summary>Tells at which building the hero stands and, before he buys it, what it is good for.</summary>
public sealed class BuildingSign : Component
{
    /// <summary>Over a panel's buttons and the key by them.</summary>
    static readonly Vector3 s_place = new(0, 1.65f, 0);

    public required WorldText buildingName;

    /// <summary>Stands on a panel that slides in.</summary>
    public required Label purpose;
    public BottomPanelController? purposePanel;

    (BuildingActionsPanel? Panel, Building.State? State) _shown;
    GameManager _game = null!;

    [Inject]
    void Construct(GameManager game) => _game = game;

    /// <param name="panel">None: the hero stands at nothing, or fights.</param>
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
