namespace Fenholt.Units;

/// <summary>A prisoner in a cage, waiting to be freed.</summary>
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
