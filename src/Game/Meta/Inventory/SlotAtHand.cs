namespace Fenholt.Meta;

/// <summary>A place of the quick bar, and the key that uses what lies there.</summary>
public abstract class SlotAtHand : Slot
{
    /// <summary>Names it. Things with a key of their own put that in its place.</summary>
    public required Label keyText;

    Phrase? _ownKey;

    public override void Refresh()
    {
        base.Refresh();
        _ownKey ??= keyText.Phrase;
        keyText.Phrase = (Item as ExpendableItem)?.key ?? _ownKey;
    }
}
