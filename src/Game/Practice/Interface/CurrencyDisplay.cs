/*
 * Pairs currency ids with labels and writes each amount in a format that does not depend on the
 * system's culture.
 */
using System.Globalization;

namespace Fenholt.Practice;

/// <summary>Shows amounts of currencies as plain numbers.</summary>
public sealed class CurrencyDisplay : Component
{
    public CurrencyValueDisplay[] currencyDisplays = [];

    public sealed class CurrencyValueDisplay
    {
        public required string currencyId { get; init; }
        public required Label currencyValueDisp { get; init; }

        /// <summary>
        /// Fills the label once; later amounts appear when resourceUpdated is called. An unknown id
        /// leaves the label as it was.
        /// </summary>
        public void InitCurrencyDataSource(UserDataAccessService service)
        {
            if (service.resources.getResource(currencyId) is { } resource) resourceUpdated(resource);
        }

        public void resourceUpdated(GameCurrencyDataAccessor resource) =>
            currencyValueDisp.Text = resource.value.ToString(CultureInfo.InvariantCulture);
    }
}
