namespace Fenholt.Buildings;

/// <summary>Makes what bursts. The shop beside it has something to brew only while somebody works here.</summary>
public sealed class Laboratory : ProductionBase;

public sealed class Laboratory_IdleState : ProdBase_IdleState
{
    Collider? _labShopWorkZoneCollider;

    /// <summary>As long as nobody works here, nobody can be sent there.</summary>
    public void KeepClosed(Collider labShopWorkZone)
    {
        _labShopWorkZoneCollider = labShopWorkZone;
        labShopWorkZone.Enabled = false;
    }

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
