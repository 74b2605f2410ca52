namespace Fenholt.Engine;

/// <summary>Shows the selected option, and all options while it is open.</summary>
public sealed class DropDown : Selectable, IPointerClick
{
    SceneObject? _list;
    bool _isTelling = true;

    public readonly SceneEvent<int> onValueChanged = [];

    public List<Phrase> Options { get; } = [];

    /// <summary>Shows the selected option.</summary>
    public Label? Caption { get; init; }

    /// <summary>Creates the open list. It has to call back with the index of the picked option, or with -1.</summary>
    public Func<DropDown, Action<int>, SceneObject>? List { get; init; }

    public int Value
    {
        get;
        set
        {
            var isNew = field != value;
            field = value;
            Refresh();
            if (isNew && _isTelling && Object?.Scene is not null) onValueChanged.Invoke(value);
        }
    }

    /// <summary>Selects an option without raising <see cref="onValueChanged"/>.</summary>
    public void Show(int option)
    {
        _isTelling = false;
        Value = option;
        _isTelling = true;
    }

    public bool IsOpen => _list.Alive();

    /// <summary>Call this after the options have changed.</summary>
    public void Refresh()
    {
        if (Caption is not null) Caption.Phrase = Value >= 0 && Value < Options.Count ? Options[Value] : Phrase.Empty;
    }

    public void OnPointerClick(PointerEvent pointer) => Submit();

    public void Close()
    {
        if (_list.Alive()) _list.Destroy();
        _list = null;
    }

    protected override void OnCreated() => Refresh();
    protected override void OnDisabled() => Close();

    internal override void Submit()
    {
        if (IsOpen) Close();
        else if (IsUsable && List is not null) Object.Children.Add(_list = List(this, Pick));
    }

    void Pick(int option)
    {
        Close();
        if (option >= 0) Value = option;
    }
}
