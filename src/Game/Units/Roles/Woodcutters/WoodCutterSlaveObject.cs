/*
 * Walks a chained woodcutter to a set place at caravan speed until a purchase frees him. The first
 * run saves his own speed and sets that of the caravan. SellAt ties BuyOut to the event of the
 * seller, and BuyOut gives the speed back and leaves the owner.
 */
namespace Fenholt.Units;

/// <summary>Walks with the caravan until the player buys his freedom.</summary>
public sealed class WoodCutterSlaveObject : ChainedWoodcutter
{
    public float _maxSpeedInCaravan = 5;
    public int minIdleAnimTransitionTime = 5;
    public int maxIdleAnimTransitionTime = 10;

    BuyFunc? _buyFunc;
    Vector3? _destination;
    float _freeSpeed;

    protected override void OnFirstRun()
    {
        anim.EnableSlaveAnimations();
        anim.PlayRandomIdleAnimation(this, minIdleAnimTransitionTime, maxIdleAnimTransitionTime);
        // Must be saved before the next line overwrites it, because BuyOut restores it.
        _freeSpeed = Movement.MaxSpeed;
        Movement.MaxSpeed = _maxSpeedInCaravan;
    }

    protected override void OnFrame()
    {
        if (_destination is { } place) Movement.MoveTo(place, freezeRotation: false);
    }

    protected override void OnDestroyed() => _buyFunc?.onBought.RemoveListener(BuyOut);

    /// <summary>Sets the place where the player can buy him free.</summary>
    public void SellAt(BuyFunc buyFunc)
    {
        // Only the latest seller may free him, so the former one is let go first.
        _buyFunc?.onBought.RemoveListener(BuyOut);
        _buyFunc = buyFunc;
        buyFunc.onBought.AddListener(BuyOut);
    }

    public void SetDestination(Vector3 point) => _destination = point;

    public void BuyOut()
    {
        Movement.MaxSpeed = _freeSpeed;
        anim.DisableSlaveAnimations();
        LeaveOwner();
    }
}
