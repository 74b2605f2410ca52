using System.Globalization;

namespace Fenholt.UI;

/// <summary>The icon of a side's outermost wall and the number of its walls.</summary>
public sealed class BarricadeUIView : Component
{
    public required Image _barricadeImage;
    public required Label _barricadedCountDisp;

    Tween? _colorTweener, _shakeTweener;
    Color _defaultColor;

    public void Init() => _defaultColor = _barricadeImage.Color;

    public void SetBarricadesCount(int count) => _barricadedCountDisp.Text = count.ToString(CultureInfo.InvariantCulture);

    public void ShakeImage(float time, float strength, int vibrato)
    {
        // In a window that has never been open, the icon is not in its place yet and would return to the wrong one.
        if (!_barricadeImage.IsActiveAndEnabled) return;
        // Frequent hits would restart the animation again and again, and the icon would hardly move.
        if (_shakeTweener is { IsOver: false }) return;
        _shakeTweener = _barricadeImage.Transform.ShakePosition(new Vector3(strength, strength, 0), time, vibrato, randomness: 90);
    }

    public void LerpColor(float coef, Color color) => _barricadeImage.Color = Color.Lerp(_defaultColor, color, coef);

    public void StartBlinkColor(float time, Color color)
    {
        _colorTweener?.Complete();
        _colorTweener = _barricadeImage.ColorTo(color, time).Forever(LoopKind.Yoyo);
    }

    public void StopBlinkColor() => _colorTweener?.Complete();
}
