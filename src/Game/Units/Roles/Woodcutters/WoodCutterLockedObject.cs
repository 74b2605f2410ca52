namespace Fenholt.Units;

/// <summary>Sits in a cage and waits for somebody with a good heart.</summary>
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
