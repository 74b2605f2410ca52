namespace Fenholt.Meta;

/// <summary>A slot of the quick bar, with the key that uses its item.</summary>
public abstract class SlotAtHand : Slot
{
    /// <summary>Shows the key. Items with a key of their own replace it.</summary>
    public required Label keyText;

    Phrase? _ownKey;

    public override void Refresh()
    {
        base.Refresh();
        _ownKey ??= keyText.Phrase;
        keyText.Phrase = (Item as ExpendableItem)?.key ?? _ownKey;
    }
}
