namespace Fenholt.Buildings;

/// <summary>Makes what bursts. The shop beside it has something to brew only while somebody works here.</summary>
public sealed class Laboratory : ProductionBase;

/// <summary>The shelf is full: whoever works here prepares what the shop beside it brews.</summary>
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

/// <summary>Grenades are in the making.</summary>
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
