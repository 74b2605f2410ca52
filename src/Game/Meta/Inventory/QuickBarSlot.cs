namespace Fenholt.Meta;

/// <summary>A slot whose item is used directly, by a click or by its key.</summary>
public sealed class QuickBarSlot : SlotAtHand
{
    public PlayerChangeHandler handler = null!;

    public void Init(PlayerChangeHandler handler) => this.handler = handler;

    public override void OnPointerClick(PointerEvent pointer) => UseItem();

    public override void UseItem()
    {
        Shake();
        useExpendable();
    }

    /// <summary>Items cannot be used while the game is paused, or when they would have no effect.</summary>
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
