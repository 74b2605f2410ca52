namespace Fenholt.Meta;

/// <summary>A slot whose item is used at once, by a click or by its key.</summary>
public sealed class QuickBarSlot : Slot, IPointerClick
{
    public void OnPointerClick(PointerEvent pointer) => UseItem();

    public override void UseItem()
    {
        base.UseItem();
        useExpendable();
    }

    public void useExpendable()
    {
        if (World.Time.Scale == 1 && Item is ExpendableItem { Count: > 0 } item)
        {
            item.ChangeCount(-1);
            item.UseExpendable();
        }
        Refresh();
    }

    public void Clear() => Item = null;
}
