namespace Fenholt.Meta;

/// <summary>A slot whose item is used at once, by a click or by its key.</summary>
public sealed class QuickBarSlot : SlotAtHand, IPointerClick
{
    public PlayerChangeHandler handler = null!;

    public void Init(PlayerChangeHandler handler) => this.handler = handler;

    public override void OnPointerClick(PointerEvent pointer) => UseItem();

    public override void UseItem()
    {
        Shake();
        useExpendable();
    }

    /// <summary>Nothing is used while the game stands still, nor in vain.</summary>
    public void useExpendable()
    {
        if (World.Time.Scale == 1 && Item is ExpendableItem { Count: > 0 } item)
        {
            if (item.functions.TrueForAll(function => function.IsOfUse(handler)))
            {
                handler.DoChange(item.functions);
                item.ChangeCount(-1);
                item.UseExpendable();
            }
            else Aside.Say(this, item.inVain);
        }
        Refresh();
    }
}
