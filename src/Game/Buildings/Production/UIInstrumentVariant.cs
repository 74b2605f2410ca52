using System.Globalization;

namespace Fenholt.Buildings;

/// <summary>One kind of tool on the panel of a workplace.</summary>
public sealed class UIInstrumentVariant
{
    public required InstrumentForUnit instType { get; init; }
    public required Label countText { get; init; }
    public required Image progressBar { get; init; }
    public required Image frame { get; init; }
    public required UIRect buttonRect { get; init; }

    /// <summary>Null if there is no choice.</summary>
    public Button? button { get; init; }

    public void SetCountText(int count) => countText.Text = count.ToString(CultureInfo.InvariantCulture);
}
