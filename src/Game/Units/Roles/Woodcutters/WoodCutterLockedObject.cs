namespace Fenholt.Units;

/// <summary>Sits in a cage and waits to be freed.</summary>
public sealed class WoodCutterLockedObject : ChainedWoodcutter
{
    protected override void OnFirstRun()
    {
        base.OnFirstRun();
        anim.WaitForRescueAnimation(true);
    }

    public void Release()
    {
        anim.WaitForRescueAnimation(false);
        LeaveOwner();
    }
}
