namespace Fenholt.Buildings;

/// <summary>Shows the name of the building at which the hero stands, and lets keys and gamepad press the buttons above it.</summary>
public sealed class PanelKeys : Component
{
    public BuildingActionsPanel[] panels = [];

    /// <summary>Shows beside the chosen button which key presses it.</summary>
    public required SceneObject hint;
    public Vector3 hintPlace;

    /// <summary>The key that presses the button, and the keys that choose another one.</summary>
    public required SceneObject useKey, toLeft, toRight;

    public required BuildingSign sign;

    GameManager? _game;
    GameUIController? _windows;
    DayNightCycle? _cycle;
    BuildingActionsPanel? _panel;
    Pseudo3DButton? _chosen;
    bool _isInFight, _leavesChoice;

    [Inject(Optional = true)]
    void Construct(GameManager? game, GameUIController? windows, DayNightCycle? cycle) => (_game, _windows, _cycle) = (game, windows, cycle);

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
        var panel = Array.Find(panels, static panel => panel is { IsActiveAndEnabled: true, dynamicAppear.activated: true });
        var (wasInFight, leftChoice) = (_isInFight, _leavesChoice);
        // The hint to stake a vampire is written in the same place, and it is urgent.
        var isCovered = _windows is { gameplayCanvas.Active: false } || _game?.Player is { } hero && UseKey.StakesVampire(hero.Position.X);
        _isInFight = _game?.Player is { EnemiesNear: true };
        // No button is chosen automatically in a fight, because the player presses the key in haste, nor at a whole wall in the dark, because the
        // wall would be gone until its enlargement is finished.
        _leavesChoice = _isInFight || _cycle is { IsDark: true } && panel?.building is BuildingBarricade { state: Building.State.Idle };
        if (panel != _panel || _chosen is { IsReady: false } || _isInFight && !wasInFight || _leavesChoice && !leftChoice) Choose(null);
        _panel = panel;
        if (isCovered) panel?.TurnOffCurrentWindow();
        else panel?.TurnOnCurrentWindow();
        sign.Show(_isInFight || isCovered ? null : panel);
        if (_chosen is null && !_leavesChoice) Choose(Array.Find(Buttons, static element => element is Pseudo3DButton { IsReady: true, OffersItself: true }));
        toLeft.SetActive(Next(-1) is not null);
        toRight.SetActive(Next(1) is not null);
        useKey.SetActive(_chosen is not null);
        hint.SetActive(useKey.Active || toRight.Active);
        if ((_chosen ?? (Component?)_panel) is { } place) hint.Transform.Position = place.Position + hintPlace;
    }

    Pseudo3DUIObject[] Buttons => _panel?.currentWindow?.buttons ?? [];

    void Press()
    {
        if (_chosen is { IsReady: true }) _chosen.ButtonClick();
        else if (_isInFight && Next(1) is not null) Aside.Say(this, Phrase.Of("hero.choose-in-fight"));
    }

    void ChooseLeft() => Step(-1);
    void ChooseRight() => Step(1);

    void Step(int way)
    {
        if (Next(way) is { } button) Choose(button);
    }

    Pseudo3DButton? Next(int way)
    {
        var buttons = Buttons;
        var from = _chosen is not null ? Array.IndexOf(buttons, _chosen) : way > 0 ? -1 : buttons.Length;
        for (var i = from + way; i >= 0 && i < buttons.Length; i += way)
            if (buttons[i] is Pseudo3DButton { IsReady: true } button)
                return button;
        return null;
    }

    void Choose(Pseudo3DUIObject? element)
    {
        _chosen?.IsChosen = false;
        _chosen = element as Pseudo3DButton;
        _chosen?.IsChosen = true;
    }
}
