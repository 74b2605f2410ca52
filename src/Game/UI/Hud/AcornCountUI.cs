using System.Globalization;

namespace Fenholt.UI;

/// <summary>Counts the acorns that were gathered on this day.</summary>
public sealed class AcornCountUI : Component
{
    int _acornCount;

    /// <param name="count">Acorns that were gathered earlier on the same day.</param>
    public void GoOnFrom(int count)
    {
        _acornCount = count - 1;
        SetTextToCount();
    }

    public void SetTextToCount() => Require<Label>().Text = (++_acornCount).ToString(CultureInfo.InvariantCulture);
}
