/*
 * Show ties the tag to one of the player's currencies, and Write then redraws the label at each
 * change of it, until the next Show or OnDestroyed.
 */
using System.Globalization;

namespace Fenholt.Meta;

/// <summary>Writes a price on the label of its object, in red while the player has too little.</summary>
public sealed class PriceTag : Component
{
    UserDataAccessService _data = null!;
    GameCurrencyDataAccessor? _purse;
    int _price;

    [Inject]
    void Construct(UserDataAccessService data) => _data = data;

    public void Show(int price, string currency)
    {
        // Without this, the purse of an earlier Show would go on writing its own currency here.
        if (_purse is not null) _purse.onChange -= Write;
        (_price, _purse) = (price, _data.resources.getResource(currency));
        if (_purse is null) return;
        _purse.onChange += Write;
        Write(currency, _purse.value);
    }

    protected override void OnDestroyed()
    {
        if (_purse is not null) _purse.onChange -= Write;
    }

    void Write(string currency, int change) => Require<Label>().Text =
        string.Create(CultureInfo.InvariantCulture, $"<color={(_purse!.value < _price ? "red" : "#fff1cf")}>{_price}</color> <sprite name={currency}>");
}
