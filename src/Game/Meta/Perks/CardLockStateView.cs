/*
 * Shows a card's lock button and passes clicks on to the PerkTable, which alone holds the lock
 * state. Init hides the button by scaling it to zero, and one of the ActiveLocker methods reveals
 * it once the card is open.
 */
namespace Fenholt.Meta;

/// <summary>The button that keeps a card for the next deal.</summary>
public sealed class CardLockStateView
{
    const float Seconds = 0.15f;

    public required Button lockCard { get; init; }
    public required Image lockerImage { get; init; }
    public required Image background { get; init; }

    /// <summary>The first is for a locked card, the second for an unlocked one.</summary>
    public required string[] lockerSprites { get; init; }
    public required string[] bgSprites { get; init; }

    PerkTable _table = null!;
    int _index;

    /// <summary>
    /// Read from the table each time, so a place that was emptied by a purchase counts as unlocked.
    /// </summary>
    public bool Locked => _table.GetState(_index);

    Transform Locker => lockCard.Transform;

    public void Init(PerkTable table, int index)
    {
        (_table, _index) = (table, index);
        Locker.LocalScale = Vector3.Zero;
        Show();
        lockCard.onClick.AddListener(Toggle);
    }

    public void ActiveLocker() => Locker.ScaleTo(1, Seconds).Eased(Ease.OutBack).Unscaled();
    public void ActiveLocker_Momental() => Locker.LocalScale = Vector3.One;

    /// <summary>
    /// Only retires the button; the table has already dropped the saved lock during the purchase.
    /// </summary>
    public void UnlockAndDeactive()
    {
        lockCard.Interactable = false;
        Locker.ScaleTo(new Vector3(0, 0, 1), Seconds).Eased(Ease.InBack).Unscaled();
    }

    void Toggle()
    {
        // Keep also raises Changed, which refreshes the roll buttons: with all three places
        // locked, no deal is possible.
        _table.Keep(_index, !Locked);
        Show();
    }

    void Show()
    {
        var state = Locked ? 0 : 1;
        (lockerImage.Picture, background.Picture) = (lockerSprites[state], bgSprites[state]);
    }
}
