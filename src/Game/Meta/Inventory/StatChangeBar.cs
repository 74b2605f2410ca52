namespace Fenholt.Meta;

/// <summary>Shows one of the hero's stats as a bar, and how an item would change it.</summary>
public sealed class StatChangeBar : Component
{
    public required PlayerStatStore stat;
    public required Image mainFill;
    public required Image positiveFill;
    public required Image negativeFill;
    public Label? number;

    /// <summary>Written behind the number.</summary>
    public Phrase unit = Phrase.Empty;

    float Share => stat.OverallValue / stat.MaxValue;

    public void ResetFills()
    {
        mainFill.FillAmount = positiveFill.FillAmount = negativeFill.FillAmount = Share;
        number?.Phrase = Written(stat.OverallValue) + unit;
    }

    /// <param name="valueToAdd">Added to the hero's value without his present item of that kind.</param>
    public void ShowStatChange(float valueToAdd)
    {
        var target = (stat.BaseValue + valueToAdd) / stat.MaxValue;
        (mainFill.FillAmount, positiveFill.FillAmount, negativeFill.FillAmount) = (MathF.Min(target, Share), target, Share);
        // Rounded first, so that the sum is what the bar shows afterwards.
        var (now, then) = (Rounded(stat.OverallValue), Rounded(stat.BaseValue + valueToAdd));
        if (now != then) number?.Phrase = Written(now) + (then > now ? " +" : " -") + Written(MathF.Abs(then - now)) + unit;
    }

    /// <summary>Decimals only matter for small values.</summary>
    static float Rounded(float value) => MathF.Round(value, MathF.Abs(value) < 100 ? 1 : 0);
    static Phrase Written(float value) => Decimals.Write(Rounded(value), "0.#");

    protected override void OnEnabled()
    {
        stat.OnValueChange += ResetFills;
        ResetFills();
    }

    protected override void OnDisabled() => stat.OnValueChange -= ResetFills;
}
