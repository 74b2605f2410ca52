/*
 * Runs the shared building work with the hammer in hand, and gives the fork back when the
 * hammering ends.
 */
namespace Fenholt.Units;

public sealed class WorkerBuild : BuildState
{
    public required WorkerAnimationController anim;
    public required WorkerSpriteChanger spriteChanger;

    protected override string LogName => "WorkerBuildState";

    protected override void Hammer(bool value)
    {
        // Repeated calls are harmless, since the changer ignores a tool that it already wants.
        if (value) spriteChanger.ChangeWeaponToHammer();
        else spriteChanger.ChangeWeaponToFork();
        anim.Building(value);
    }
}
