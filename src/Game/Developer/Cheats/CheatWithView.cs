namespace Fenholt.Developer;

/// <summary>A cheat for developers, with its row on the panel.</summary>
public abstract class CheatWithView : Component
{
    public float _buttonHeight = 1, _fontScale = 0.5f;

    /// <summary>Null: the cheat's own title.</summary>
    public string? _buttonTitle;

    public abstract ICheatView CheatView { get; }

    protected ButtonInfo Info(string title) => new(_buttonHeight, _buttonTitle ?? title, _fontScale);
}

/// <summary>While it is disabled, its row stays visible but does nothing.</summary>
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

/// <summary>Only the row stores whether it is on. Changes by the game itself are not shown.</summary>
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
