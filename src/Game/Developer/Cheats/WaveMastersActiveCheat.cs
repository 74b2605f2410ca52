/*
 * Switches the wave masters found at injection on or off with a toggle that starts as on.
 */
namespace Fenholt.Developer;

/// <summary>Disables or enables new waves.</summary>
public sealed class WaveMastersActiveCheat : CheatWithToggle
{
    List<WaveMaster> _waveMasters = [];

    public override ButtonInfo ButtonInfo => Info("SpeedHack");
    public override bool InititalToggleValue => true;

    [Inject]
    void Construct() => _waveMasters = Object.Scene!.FindAll<WaveMaster>();

    protected override void OnToggled(bool newValue)
    {
        // The list is not refreshed, so masters that are gone by now must be skipped.
        foreach (var master in _waveMasters)
            if (master.Alive())
                master.Enabled = newValue;
    }
}
