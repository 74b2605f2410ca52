namespace Fenholt.Developer;

/// <summary>Has a woodcutter change his things for ever.</summary>
public sealed class WoodcutterAnimationControllerTester : Component
{
    const float EachLasts = 1;

    public required WoodCutterAnimationController _animationController;

    protected override void OnFirstRun()
    {
        var wears = _animationController;
        StartRoutine(Cycle([
            wears.EquipHammerAnim, wears.EquipHelmetAnim, wears.EquipAxeAnim, wears.RemoveHelmetAnim, wears.RemoveWeapons, wears.EquipRobeAnim,
            wears.EquipPantsAnim,
        ]));
    }

    static IEnumerator<Wait> Cycle(Action[] _animationActions)
    {
        for (var i = 0; ; i = (i + 1) % _animationActions.Length)
        {
            _animationActions[i]();
            yield return Wait.Seconds(EachLasts);
        }
    }
}
