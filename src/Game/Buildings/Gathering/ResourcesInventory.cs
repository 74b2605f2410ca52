/*
 * Turns contact with a coin's collider into one coin of stock, which is credited by callback only
 * when the coin's pick-up flight has ended.
 */
using Fenholt.Data;
using Fenholt.Meta;

namespace Fenholt.Buildings;

/// <summary>Picks up what lies at the hero's feet.</summary>
public sealed class ResourcesInventory : Component
{
    public float flyTime = 0.8f;

    UserDataAccessService _dataAccessor = null!;

    [Inject]
    void Construct(UserDataAccessService dataAccessor) => _dataAccessor = dataAccessor;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.TryGet<Item_PickUp>(out var find)) find.PickUp();
        if (!other.TryGet<Coin>(out var coin)) return;
        // Set before PickUp, because Arrive invokes it after the flight and then destroys the
        // coin.
        coin.onReachDestination = EarnCoin;
        coin.PickUp(flyTime);
    }

    void EarnCoin() => _dataAccessor.resources.tryIncreaseResourceCount(DataStrings.Resources.coins, 1);
}
