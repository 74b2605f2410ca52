namespace Fenholt.Meta;

/// <summary>A slot of the quick bar on the inventory screen.</summary>
public sealed class ExpendableSlot : SlotAtHand
{
    public ExpendableSlot() => slotType = SlotType.Expendable;
}
