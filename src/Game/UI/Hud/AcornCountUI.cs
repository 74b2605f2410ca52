using System.Globalization;

namespace Fenholt.UI;

/// <summary>Counts the acorns that were gathered in this level.</summary>
public sealed class AcornCountUI : Component
{
    int _acornCount;

    public void SetTextToCount() => Require<Label>().Text = (++_acornCount).ToString(CultureInfo.InvariantCulture);
}
