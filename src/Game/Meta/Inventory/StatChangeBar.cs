using System.Globalization;

namespace Fenholt.Meta;

/// <summary>One of the hero's stats as a gauge, and what an item would add to it or take from it.</summary>
public sealed class StatChangeBar : Component
{
    public required PlayerStatStore stat;
    public required Image mainFill;
    public required Image positiveFill;
    public required Image negativeFill;
    public Label? number;

    float Share => stat.OverallValue / stat.MaxValue;

    public void ResetFills()
    {
        mainFill.FillAmount = positiveFill.FillAmount = negativeFill.FillAmount = Share;
        if (number is not null) number.Text = Written(stat.OverallValue);
    }

    /// <param name="valueToAdd">On top of what the hero has without the item in its place.</param>
    public void ShowStatChange(float valueToAdd)
    {
        var target = (stat.BaseValue + valueToAdd) / stat.MaxValue;
        (mainFill.FillAmount, positiveFill.FillAmount, negativeFill.FillAmount) = (MathF.Min(target, Share), target, Share);
        var change = stat.BaseValue + valueToAdd - stat.OverallValue;
        if (number is not null && change != 0) number.Text = $"{Written(stat.OverallValue)} {(change > 0 ? "+" : "-")}{Written(MathF.Abs(change))}";
    }

    /// <summary>Nobody counts tenths of some hundred points of health.</summary>
    static string Written(float value) => value.ToString(MathF.Abs(value) < 100 ? "0.#" : "0", CultureInfo.InvariantCulture);

    protected override void OnEnabled()
    {
        stat.OnValueChange += ResetFills;
        ResetFills();
    }

    protected override void OnDisabled() => stat.OnValueChange -= ResetFills;
}
