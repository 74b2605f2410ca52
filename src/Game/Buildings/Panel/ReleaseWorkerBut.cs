namespace Fenholt.Buildings;

/// <summary>Calls the worker out of a workplace.</summary>
public sealed class ReleaseWorkerBut : Pseudo3DButton
{
    ProductionBase _workplace = null!;

    /// <summary>He has just been sent in.</summary>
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
