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
    BuildingActionsPanel? _panel;
    Pseudo3DButton? _chosen;
    bool _isInFight;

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
        var (wasInFight, isCovered) = (_isInFight, _windows is { gameplayCanvas.Active: false });
        _isInFight = _game?.Player is { EnemiesNear: true };
        if (panel != _panel || _chosen is { IsReady: false } || _isInFight && !wasInFight) Choose(null);
        _panel = panel;
        if (isCovered) panel?.TurnOffCurrentWindow();
        else panel?.TurnOnCurrentWindow();
        sign.Show(_isInFight || isCovered ? null : panel);
        // In a fight the player presses the key in haste, so no button is chosen automatically.
        if (_chosen is null && !_isInFight) Choose(Array.Find(Buttons, static element => element is Pseudo3DButton { IsReady: true, OffersItself: true }));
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
