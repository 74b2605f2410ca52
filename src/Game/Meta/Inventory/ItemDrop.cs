namespace Fenholt.Meta;

/// <summary>A place onto which items can be dragged.</summary>
public sealed class ItemDrop : Component, IPointerDrop
{
    public required Action<Item> onDrop;

    public void OnPointerDrop(SceneObject dragged, PointerEvent pointer)
    {
        if (dragged.Get<ItemDrag>()?.Item is { } item) onDrop(item);
    }
}
