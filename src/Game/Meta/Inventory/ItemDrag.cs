namespace Fenholt.Meta;

/// <summary>Lets the player drag the item of the slot on this object.</summary>
public sealed class ItemDrag : Component, IPointerDrag
{
    const float LeftBehind = 0.35f;

    /// <summary>Follows the pointer in place of the item.</summary>
    public required Image ghost;

    Slot _slot = null!;

    /// <summary>The item that is being dragged, or null.</summary>
    public Item? Item { get; private set; }

    public void OnDragBegin(PointerEvent pointer)
    {
        if (_slot.Item is not { Count: not 0 } item) return;
        Item = item;
        ghost.Picture = item.image;
        ghost.Object.SetActive(true);
        _slot.iconImage.Color = Color.White.WithAlpha(LeftBehind);
        Follow(pointer);
    }

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    public void OnDragEnd(PointerEvent pointer) => Drop();

    protected override void OnCreated() => _slot = Require<Slot>();
    protected override void OnDisabled() => Drop();

    void Follow(PointerEvent pointer) => ghost.Transform.Position = new Vector3(pointer.Point, 0);

    void Drop()
    {
        if (Item is null) return;
        Item = null;
        ghost.Object.SetActive(false);
        _slot.Refresh();
    }
}
