/*
 * Passes a list of animation methods to the shared endless cycle, which calls one per second.
 */
namespace Fenholt.Developer;

/// <summary>Lets a woodcutter change his equipment in an endless loop.</summary>
public sealed class WoodcutterAnimationControllerTester : Component
{
    public required WoodCutterAnimationController _animationController;

    protected override void OnFirstRun()
    {
        var wears = _animationController;
        // The helmet goes on before it comes off. After seven seconds the round begins again with
        // the hammer.
        StartRoutine(MovesExample.Cycle([
            wears.EquipHammerAnim, wears.EquipHelmetAnim, wears.EquipAxeAnim, wears.RemoveHelmetAnim, wears.RemoveWeapons, wears.EquipRobeAnim,
            wears.EquipPantsAnim,
        ]));
    }
}
