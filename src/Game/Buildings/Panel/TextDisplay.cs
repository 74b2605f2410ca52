/*
 * Writes data into a world text in the invariant culture, so numbers look alike everywhere; null
 * leaves the previous text standing.
 */
using System.Globalization;

namespace Fenholt.Buildings;

public abstract class TextDisplay : DataDisplay
{
    public required WorldText display;

    public override void displayData(object? data)
    {
        if (data is not null) display.Text = Convert.ToString(data, CultureInfo.InvariantCulture) ?? "";
    }

    public override void TurnOff() => display.Enabled = false;
    public override void TurnOn() => display.Enabled = true;
}
