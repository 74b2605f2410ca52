/*
 * Deals new perks for money and decides when the roll buttons can be pressed; Init must run before
 * a press, since it stores the manager and adds the listener.
 */
namespace Fenholt.Meta;

/// <summary>The buttons that deal new perks: for gems, and once for a video.</summary>
public sealed class CardButtonActionPanel
{
    public required Button rollByDiamonds { get; init; }
    public required Button rollByAd { get; init; }
    public required BuyRoll buyRoll { get; init; }

    CardManager _cardManager = null!;
    bool _adRolled;

    public void Init(CardManager manager)
    {
        _cardManager = manager;
        rollByDiamonds.onClick.AddListener(RollByDiamonds);
    }

    public void RollByDiamonds()
    {
        if (!buyRoll.DecreaseResources()) return;
        _cardManager.Roll();
        // Passes false for the diamonds button, so it stays off until ChangeRollButtonInteractable
        // is called with true for both.
        CheckMoneyAndUpdateButtonState();
    }

    public void CheckMoneyAndUpdateButtonState() => ChangeRollButtonInteractable(buyRoll.CheckMoney(), false);

    public void ChangeRollButtonInteractable(bool active, bool withDiamondsButton)
    {
        rollByAd.Interactable = active && !_adRolled;
        rollByDiamonds.Interactable = active && withDiamondsButton && buyRoll.CheckMoney();
    }

    /// <summary>
    /// Only stores the flag; the button changes at the next ChangeRollButtonInteractable.
    /// </summary>
    public void ChangeAdStatus(bool rolled) => _adRolled = rolled;
}
