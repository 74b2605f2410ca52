/*
 * Passes a unit's number, picture and text colour straight to its label and image.
 */
using System.Globalization;

namespace Fenholt.UI;

/// <summary>A unit's picture with a number.</summary>
public sealed class UnitContainer : Component
{
    public required Label count;
    public required Image icon;

    /// <summary>
    /// The invariant culture keeps the number's format independent of the system language.
    /// </summary>
    public void SetCount(int value) => count.Text = value.ToString(CultureInfo.InvariantCulture);
    public void SetIcon(string unitIcon) => icon.Picture = unitIcon;
    public void SetColorText(Color color) => count.Color = color;
}
