namespace Fenholt.Units;

public sealed class WorkerBuild : BuildState
{
    public WorkerAnimationController anim = null!;
    public WorkerSpriteChanger spriteChanger = null!;

    protected override string LogName => "WorkerBuildState";

    protected override void Hammer(bool value)
    {
        if (value) spriteChanger.ChangeWeaponToHammer();
        else spriteChanger.ChangeWeaponToFork();
        anim.Building(value);
    }
}
