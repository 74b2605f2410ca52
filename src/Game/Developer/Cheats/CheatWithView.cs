namespace Fenholt.Developer;

/// <summary>Something that a developer can do to a level, with its row on the panel.</summary>
public abstract class CheatWithView : Component
{
    public float _buttonHeight = 1, _fontScale = 0.5f;

    /// <summary>None: the cheat's own.</summary>
    public string? _buttonTitle;

    public abstract ICheatView CheatView { get; }

    protected ButtonInfo Info(string title) => new(_buttonHeight, _buttonTitle ?? title, _fontScale);
}

/// <summary>Its row stays while it is disabled, and does nothing.</summary>
public abstract class CheatWithButton : CheatWithView
{
    CheatButtonView? _cheatButtonView;

    public override ICheatView CheatView => View;
    public abstract ButtonInfo ButtonInfo { get; }

    CheatButtonView View => _cheatButtonView ??= new(ButtonInfo.ButtonHeight, ButtonInfo.ButtonTitle, ButtonInfo.FontScale);

    protected abstract void OnButtonClicked();

    protected override void OnEnabled() => View.OnClick += OnButtonClicked;
    protected override void OnDisabled() => View.OnClick -= OnButtonClicked;
}

/// <summary>Its row alone knows whether it is on: the game's own changes are not read back.</summary>
public abstract class CheatWithToggle : CheatWithView
{
    CheatToggleView? _cheatToggleView;

    public override ICheatView CheatView => View;
    public abstract ButtonInfo ButtonInfo { get; }
    public virtual bool InititalToggleValue => false;

    CheatToggleView View => _cheatToggleView ??= new(ButtonInfo.ButtonHeight, ButtonInfo.ButtonTitle, ButtonInfo.FontScale, InititalToggleValue);

    protected abstract void OnToggled(bool newValue);

    protected override void OnEnabled() => View.Toggled += OnToggled;
    protected override void OnDisabled() => View.Toggled -= OnToggled;
}
