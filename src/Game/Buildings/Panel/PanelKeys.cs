namespace Fenholt.Buildings;

/// <summary>Tells what the building is at which the hero stands, and lets keys and gamepad press the buttons over it.</summary>
public sealed class PanelKeys : Component
{
    public BuildingActionsPanel[] panels = [];

    /// <summary>Shows by the chosen button which key presses it.</summary>
    public SceneObject hint = null!;
    public Vector3 hintPlace;

    /// <summary>Above the buttons. What a building is good for is told before it is bought.</summary>
    public WorldText buildingName = null!, purpose = null!;
    public Vector3 namePlace;

    GameManager? _game;
    (BuildingActionsPanel? Panel, Building.State? State) _introduced;

    BuildingActionsPanel? _panel;
    Pseudo3DButton? _chosen;

    [Inject(Optional = true)]
    void Construct(GameManager? game) => _game = game;

    protected override void OnEnabled()
    {
        InputEvents.OnSpareUse += Press;
        InputEvents.OnSlideLeft += ChooseLeft;
        InputEvents.OnSlideRight += ChooseRight;
    }

    protected override void OnDisabled()
    {
        InputEvents.OnSpareUse -= Press;
        InputEvents.OnSlideLeft -= ChooseLeft;
        InputEvents.OnSlideRight -= ChooseRight;
    }

    protected override void OnLateFrame()
    {
        var panel = Array.Find(panels, static panel => panel.dynamicAppear.activated);
        if (panel != _panel || _chosen is { IsReady: false }) Choose(null);
        if (panel != _panel) _panel?.SetFight(false);
        _panel = panel;
        var isInFight = _game?.Player is { EnemiesNear: true };
        panel?.SetFight(isInFight);
        Introduce(isInFight ? null : panel);
        if (_chosen is null) Choose(Array.Find(Buttons, static element => element is Pseudo3DButton { IsReady: true, OffersItself: true }));
        if (_chosen is not null) hint.Transform.Position = _chosen.Position + hintPlace;
        hint.SetActive(_chosen is not null && IsKeyFree);
    }

    void Introduce(BuildingActionsPanel? panel)
    {
        var state = panel?.building.state;
        if ((panel, state) == _introduced) return;
        _introduced = (panel, state);
        buildingName.Object.SetActive(panel is not null);
        if (panel is null) return;
        buildingName.Position = panel.Position + namePlace;
        buildingName.Phrase = panel.buildingName;
        purpose.Phrase = panel.building.state == Building.State.NotConstructed ? panel.purpose : Phrase.Empty;
    }

    /// <summary>Goods that lie ready, or somebody who speaks, come before the buttons.</summary>
    static bool IsKeyFree => InputEvents.OnUse is null && InputEvents.OnPage is null;

    Pseudo3DUIObject[] Buttons => _panel?.currentWindow?.buttons ?? [];

    void Press()
    {
        if (_chosen is { IsReady: true }) _chosen.ButtonClick();
    }

    void ChooseLeft() => Step(-1);
    void ChooseRight() => Step(1);

    void Step(int way)
    {
        var buttons = Buttons;
        var from = _chosen is not null ? Array.IndexOf(buttons, _chosen) : way > 0 ? -1 : buttons.Length;
        for (var i = from + way; i >= 0 && i < buttons.Length; i += way)
        {
            if (buttons[i] is not Pseudo3DButton { IsReady: true }) continue;
            Choose(buttons[i]);
            return;
        }
    }

    void Choose(Pseudo3DUIObject? element)
    {
        _chosen?.IsChosen = false;
        _chosen = element as Pseudo3DButton;
        _chosen?.IsChosen = true;
    }
}
