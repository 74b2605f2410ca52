namespace Fenholt.Practice;

/// <summary>Keeps a control selected for keys and gamepad, even if the player uses the mouse.</summary>
public sealed class MouseInteractionDisabler : Component
{
    Selectable? _lastselect;

    protected override void OnFrame()
    {
        var selection = World.Interface.Selection;
        if (selection.Now is { } selected) _lastselect = selected;
        else if (_lastselect is { IsActiveAndEnabled: true }) selection.Now = _lastselect;
    }
}
