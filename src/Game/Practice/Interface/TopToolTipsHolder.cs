namespace Fenholt.Practice;

/// <summary>Tips that are shown one after another.</summary>
public sealed class TopToolTipsHolder : Component
{
    public Label[] _toolTips = [];

    int _toolTipIndex;

    public Label? CurrentToolTip => _toolTipIndex < _toolTips.Length ? _toolTips[_toolTipIndex] : null;

    public void IncreaseToolTipIndex() => _toolTipIndex++;
}
