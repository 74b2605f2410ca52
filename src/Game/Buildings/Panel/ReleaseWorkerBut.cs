namespace Fenholt.Buildings;

/// <summary>Calls the worker out of a workplace.</summary>
public sealed class ReleaseWorkerBut : Pseudo3DButton
{
    ProductionBase _workplace = null!;

    /// <summary>The player has just sent the worker in, so a hurried press must not call it out again.</summary>
    public override bool OffersItself => false;

    public override void Init()
    {
        base.Init();
        _workplace = (ProductionBase)building;
        _workplace.onProdStateChange += ShowIf;
        if (!_workplace.IsActive) Deactivate();
    }

    public override void ButtonClick()
    {
        if (!on || !active) return;
        base.ButtonClick();
        _workplace.ReleaseRecruit();
    }
}
