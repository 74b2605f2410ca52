namespace Fenholt.Buildings;

/// <summary>Makes what bursts. The shop beside it has something to brew only while somebody works here.</summary>
public sealed class Laboratory : ProductionBase;

public sealed class Laboratory_IdleState : ProdBase_IdleState
{
    public Collider? _labShopWorkZoneCollider;

    public override void RunOnStart()
    {
        _labShopWorkZoneCollider?.Enabled = false;
        base.RunOnStart();
    }

    public override void RunOnExit()
    {
        _labShopWorkZoneCollider?.Enabled = true;
        base.RunOnExit();
    }
}
