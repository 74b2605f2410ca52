/*
 * Switches the shop between an idle, a one-worker and a two-worker state, which set the animation
 * flags and the production time. The counter opens in the one-worker state and closes in the idle
 * one; the two-worker state leaves it as it finds it. WorkersInside decides the changes between
 * one and two workers, and other decisions fall to the base states.
 */
namespace Fenholt.Buildings;

/// <summary>No worker brews, so the counter is closed.</summary>
public sealed class LabShop_IdleState : ProdBase_IdleState
{
    public required LabShop_AnimationController _anim;
    public required SceneObject _itemBuyCollider;

    public override void RunOnStart()
    {
        base.RunOnStart();
        _itemBuyCollider.SetActive(false);
        _anim.DisableAll();
    }
}

public sealed class LabShop_ProductionState_OneWorker : ProdBase_ProductionState
{
    public required LabShop_AnimationController _anim;

    /// <summary>The counter with everything that is for sale.</summary>
    public required SceneObject _itemBuyCollider;
    public State _secondProdState = null!;

    public override void RunOnStart()
    {
        _anim.EnableFirstWorker();
        _itemBuyCollider.SetActive(true);
        base.RunOnStart();
    }

    public override State? RunCurrentState() => prodBase.WorkersInside > 1 ? _secondProdState : base.RunCurrentState();
}

public sealed class LabShop_ProductionState_TwoWorkers : ProdBase_ProductionState
{
    public required LabShop_AnimationController _anim;
    public required State _firstProdState;
    public ParticleSystem? _activateFX;

    /// <summary>Seconds for one product of any kind.</summary>
    public float _spedUpProdTime = 112.5f;

    public override void RunOnStart()
    {
        // Sets SecondWorker only and leaves FirstWorker untouched.
        _anim.EnableSecondWorker();
        _activateFX?.Play();
    }

    /// <summary>
    /// The cap is checked on each call with a worker count other than one, and it only shortens: a
    /// time of 150 becomes 112.5, one of 90 stays.
    /// </summary>
    public override State? RunCurrentState()
    {
        if (prodBase.WorkersInside == 1) return _firstProdState;
        // A newly chosen product has set its own time.
        if (prodBase.Progress.TimeToProduce > _spedUpProdTime) prodBase.Progress.Setup(_spedUpProdTime);
        return base.RunCurrentState();
    }

    public override void RunOnExit()
    {
        prodBase.RestoreProductionTime();
        // Clears both flags, so the one-worker state has to start after this exit to set its own
        // again.
        _anim.DisableAll();
    }
}
