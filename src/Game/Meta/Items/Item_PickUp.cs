namespace Fenholt.Meta;

/// <summary>An item in the level that the hero picks up by walking over it.</summary>
public sealed class Item_PickUp : Component
{
    const float Seconds = 0.5f;

    public required Item _item;

    public readonly SceneEvent onPickUp = [];

    public bool IsPickedUp { get; private set; }

    UserProgressAccessor.Inventory _inventory = null!;

    [Inject]
    void Construct(UserDataAccessService data) => _inventory = data.progress.inventory;

    public void PickUp()
    {
        IsPickedUp = true;
        this.PutIntoBag(_inventory, _item);

        Require<Collider>().Enabled = false;
        onPickUp.Invoke();
        Transform.ScaleTo(0, Seconds).Eased(Ease.InOutBack).Unscaled().OnComplete(() => Object.Destroy(Seconds));
    }
}
