/*
 * Passes the item being dragged to onDrop, and ignores objects without an ItemDrag or without an
 * item in hand.
 */
namespace Fenholt.Meta;

/// <summary>A target for dragged items.</summary>
public sealed class ItemDrop : Component, IPointerDrop
{
    public required Action<Item> onDrop;

    public void OnPointerDrop(SceneObject dragged, PointerEvent pointer)
    {
        if (dragged.Get<ItemDrag>()?.Item is { } item) onDrop(item);
    }
}
