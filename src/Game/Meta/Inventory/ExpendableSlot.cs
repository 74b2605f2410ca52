namespace Fenholt.Meta;

/// <summary>A place of the quick bar, while it is being filled.</summary>
public sealed class ExpendableSlot : SlotAtHand
{
    public ExpendableSlot() => slotType = SlotType.Expendable;
}
