/*
 * Hands whatever enters the hero's trigger to its own PickUp; an object with both components gets
 * both calls, Item_PickUp first.
 */
namespace Fenholt.Places;

/// <summary>Picks up the resources that the hero touches.</summary>
public sealed class ResourcesInventory : Component
{
    public required ResourceManager resManager;
    public float flyTime = 0.8f;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.TryGet<Item_PickUp>(out var find)) find.PickUp();
        if (other.TryGet<Resource>(out var resource)) resource.PickUp(flyTime, resManager);
    }
}
