/*
 * Splits currency data into a number, drawn by the base display, and a picture looked up by the
 * currency's type. Both currency forms that displayData accepts end in Show, which sets the number
 * before the picture. TurnOn and TurnOff switch the icon along with the text.
 */
namespace Fenholt.Buildings;

/// <summary>A price with the picture of its currency.</summary>
public sealed class CurrencyDisp : TextDisplay
{
    public PriceCurrencyIcon currencyIcon = new();

    public override void displayData(object? data)
    {
        switch (data)
        {
            // Null leaves the last number and picture in place.
            case null:
                break;
            case GameCurrencyDataAccessor currency:
                Show(currency.type, currency.value);
                break;
            case GameCurrencyData currency:
                Show(currency.type, currency.value);
                break;
            // Other data goes to the base unchanged, and the icon keeps its previous picture.
            default:
                Log.Info("Simple text passed into CurrencyDisp. Trying to show it");
                base.displayData(data);
                break;
        }
    }

    public override void TurnOff()
    {
        currencyIcon.icon.Object.SetActive(false);
        base.TurnOff();
    }

    public override void TurnOn()
    {
        currencyIcon.icon.Object.SetActive(true);
        base.TurnOn();
    }

    void Show(string? type, int value)
    {
        base.displayData(value);
        currencyIcon.Show(type);
    }

    public sealed class PriceCurrencyIcon
    {
        public SpriteRenderer icon = null!;
        public IconWithID[] currencyIcons = [];

        internal void Show(string? type)
        {
            // A type without an entry is logged and empties the picture name, so the new number
            // does not stand beside the previous currency's icon.
            var found = Array.Find(currencyIcons, entry => entry._iconID == type);
            if (found is null) Log.Error($"Icon with id \"{type}\" not found in CurrencyDisp");
            icon.Picture = found?._spriteToShow ?? "";
        }

        /// <param name="_spriteToShow">The name of a picture in the art library.</param>
        public sealed record IconWithID(string _iconID, string _spriteToShow);
    }
}
