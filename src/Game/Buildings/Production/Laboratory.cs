namespace Fenholt.Buildings;

/// <summary>Makes explosives. Workers can only be sent to the shop beside it while the laboratory is in use.</summary>
public sealed class Laboratory : ProductionBase;

/// <summary>The store is full, so the worker prepares goods for the shop beside the laboratory.</summary>
public sealed class Laboratory_ProductionState : ProdBase_ProductionState
{
    public required SwitchableHintBar _hintBar;
    public State _bombState = null!;

    public override void RunOnStart()
    {
        _hintBar.SwitchToInitial();
        base.RunOnStart();
    }

    public override State? RunCurrentState() => prodBase is { CanWork: true, IsStoreFull: false } ? _bombState : base.RunCurrentState();
}

/// <summary>The worker makes grenades.</summary>
public sealed class Laboratory_BombProductionState : State
{
    public required ProductionBase prodBase;
    public required SwitchableHintBar _hintBar;
    public required State idleState, _shopState;

    public override void RunOnStart() => _hintBar.SwitchToSecond();

    public override State? RunCurrentState()
    {
        if (!prodBase.CanWork) return idleState;
        if (prodBase.IsStoreFull) return _shopState;
        prodBase.Produce();
        return this;
    }
}

public sealed class Laboratory_IdleState : ProdBase_IdleState
{
    Collider? _labShopWorkZoneCollider;

    /// <summary>Workers cannot be sent to the shop while the laboratory is empty.</summary>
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
