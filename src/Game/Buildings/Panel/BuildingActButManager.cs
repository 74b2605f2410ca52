/*
 * Switches a group of panel elements together; the panel calls Init and then TurnOff first,
 * because an element counts as visible at the start and cannot appear until it has been hidden.
 */
namespace Fenholt.Buildings;

/// <summary>The elements of a panel for one state of its building.</summary>
public sealed partial class BuildingActButManager
{
    public string _groupName = "";
    public Pseudo3DUIObject[] buttons = [];

    readonly ElementsSortingSortingModule _butUISorting = new();

    public bool on { get; private set; } = true;

    public void Init(Building building)
    {
        foreach (var element in buttons)
        {
            element.SetBuilding(building);
            element.Init();
        }
        _butUISorting.Init(buttons);
    }

    public void TurnOn(bool permanent)
    {
        on = true;
        // Only elements that report that they start to appear are sorted, so inactive ones leave
        // no gap.
        _butUISorting.Activate(Array.FindAll(buttons, element => element.TurnOn(permanent)));
    }

    public void TurnOff(bool permanent)
    {
        on = false;
        _butUISorting.Deactivate();
        foreach (var element in buttons) element.TurnOff(permanent);
    }
}
