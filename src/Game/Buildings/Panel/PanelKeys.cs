namespace Fenholt.Buildings;

/// <summary>Tells what the building is at which the hero stands, and lets keys and gamepad press the buttons over it.</summary>
public sealed class PanelKeys : Component
{
    public BuildingActionsPanel[] panels = [];

    /// <summary>Shows by the chosen button which key presses it.</summary>
    public required SceneObject hint;
    public Vector3 hintPlace;

    /// <summary>Beside it, where there are other buttons to choose from.</summary>
    public required SceneObject toLeft, toRight;

    public required BuildingSign sign;

    GameManager? _game;
    GameUIController? _windows;
    BuildingActionsPanel? _panel;
    Pseudo3DButton? _chosen;

    [Inject(Optional = true)]
    void Construct(GameManager? game, GameUIController? windows) => (_game, _windows) = (game, windows);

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
        if (panel != _panel || _chosen is { IsReady: false }) Choose(null);
        if (panel != _panel) _panel?.SetFight(false);
        _panel = panel;
        // Nobody shops in a fight, nor reads prices behind a window.
        var isBusy = _game?.Player is { EnemiesNear: true } || _windows is { gameplayCanvas.Active: false };
        panel?.SetFight(isBusy);
        sign.Show(isBusy ? null : panel);
        if (_chosen is null) Choose(Array.Find(Buttons, static element => element is Pseudo3DButton { IsReady: true, OffersItself: true }));
        hint.SetActive(_chosen is not null);
        if (_chosen is not null) hint.Transform.Position = _chosen.Position + hintPlace;
        toLeft.SetActive(Next(-1) is not null);
        toRight.SetActive(Next(1) is not null);
    }

    Pseudo3DUIObject[] Buttons => _panel?.currentWindow?.buttons ?? [];

    void Press()
    {
        if (_chosen is { IsReady: true }) _chosen.ButtonClick();
        else if (_panel is not null && _game?.Player is { EnemiesNear: true }) Aside.Say(this, Phrase.Of("hero.no-trade-in-fight"));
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
