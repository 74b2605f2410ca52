using System.Globalization;

namespace Fenholt.Meta;

/// <summary>Shows one of the hero's stats as a bar, and how an item would change it.</summary>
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

    /// <param name="valueToAdd">Added to the hero's value without his present item of that kind.</param>
    public void ShowStatChange(float valueToAdd)
    {
        var target = (stat.BaseValue + valueToAdd) / stat.MaxValue;
        (mainFill.FillAmount, positiveFill.FillAmount, negativeFill.FillAmount) = (MathF.Min(target, Share), target, Share);
        var change = stat.BaseValue + valueToAdd - stat.OverallValue;
        if (number is not null && change != 0) number.Text = $"{Written(stat.OverallValue)} {(change > 0 ? "+" : "-")}{Written(MathF.Abs(change))}";
    }

    /// <summary>Decimals only matter for small values.</summary>
    static string Written(float value) => value.ToString(MathF.Abs(value) < 100 ? "0.#" : "0", CultureInfo.InvariantCulture);

    protected override void OnEnabled()
    {
        stat.OnValueChange += ResetFills;
        ResetFills();
    }

    protected override void OnDisabled() => stat.OnValueChange -= ResetFills;
}
