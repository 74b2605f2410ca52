/*
 * Passes a click to the window controller while the button is on and active; without a controller,
 * no window opens.
 */
namespace Fenholt.Buildings;

/// <summary>Opens the window that explains the building.</summary>
public sealed class InfoButton : Pseudo3DButton
{
    GameUIController? _gameUI;

    [Inject(Optional = true)]
    void Construct(GameUIController? gameUI) => _gameUI = gameUI;

    public override void ButtonClick()
    {
        if (!on || !active) return;
        base.ButtonClick();
        _gameUI?.ShowBuildingInfo(building);
    }
}
