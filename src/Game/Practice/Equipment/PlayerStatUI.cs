/*
 * Shows a stat as a bar filled to BaseValue / MaxValue and a level label, raises it one level per
 * Use, and scales itself while selected.
 */
using System.Globalization;

namespace Fenholt.Practice;

/// <summary>One of the hero's stats with its bar. The selected one is larger.</summary>
public class PlayerStatUI : Component
{
    const float Larger = 0.1f, GrowTime = 0.2f, FillTime = 0.3f;

    public required PlayerStatStore stat;
    public required Label levelValueText;
    public required Image fillBar;

    /// <summary>
    /// Selecting goes to 1 + 0.1 = 1.1, deselecting back to 1.
    /// </summary>
    Vector3 _originalScale = Vector3.One;

    protected override void OnFirstRun() => fillBar.FillAmount = stat.BaseValue / stat.MaxValue;

    public virtual void Select() => Grow(_originalScale + new Vector3(Larger));
    public virtual void DeSelect() => Grow(_originalScale);

    public void Use()
    {
        stat.LevelUp(1);
        fillBar.FillTo(stat.BaseValue / stat.MaxValue, FillTime).Unscaled();
        levelValueText.Text = stat.Level.ToString(CultureInfo.InvariantCulture);
    }

    void Grow(Vector3 scale)
    {
        // Finishes a running tween first, so that two do not compete for the scale when the
        // selection changes quickly.
        Transform.CompleteTweens();
        Transform.ScaleTo(scale, GrowTime).Unscaled();
    }
}
