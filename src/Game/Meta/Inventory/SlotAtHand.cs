namespace Fenholt.Meta;

/// <summary>A place of the quick bar, and the key that uses what lies there.</summary>
public abstract class SlotAtHand : Slot
{
    public required Label keyText;

    /// <summary>The name of its key, which things with a key of their own replace.</summary>
    public required Phrase key;

    public override void Refresh()
    {
        base.Refresh();
        keyText.Phrase = (Item as ExpendableItem)?.key ?? key;
    }
}
