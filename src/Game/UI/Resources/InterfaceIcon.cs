using System.Globalization;

namespace Fenholt.UI;

/// <summary>A currency's icon with its number.</summary>
public sealed class InterfaceIcon
{
    const float CountSeconds = 1.5f, PulseSeconds = 0.15f;

    static readonly Vector2 s_pulse = new(1.1f);

    public required UIRect IconRect { get; init; }
    public Label? count { get; init; }
    public required ResourceType Type { get; init; }

    public GameCurrencyDataAccessor? displayedCurrency { get; set; }

    public void Init(GameCurrencyDataAccessor currencyToDisplay)
    {
        displayedCurrency = currencyToDisplay;
        SetCount(currencyToDisplay.value);
    }

    public void SetCount(int current)
    {
        if (count is not null) count.Text = current.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>Counts from the displayed number to the new one.</summary>
    public void ChangeCountAnim(int to)
    {
        if (count is null) return;
        _ = int.TryParse(count.Text, CultureInfo.InvariantCulture, out var from);
        var world = count.World;
        // Each arriving icon starts a new animation, and an older one would write to the same label.
        world.Tweens.Kill(this);
        world.Tweens.Run(count, from, to, CountSeconds, value => SetCount((int)MathF.Round(value)))
            .OwnedBy(this).Unscaled().OnComplete(() => DOScaleSharp().Unscaled());
    }

    /// <summary>Whether this is the icon of a currency such as "coins".</summary>
    public bool TypeEquals(string resType) => Type.ToString().ToLowerInvariant() == resType;

    public Vector2 GetIconPosition() => new(IconRect.Transform.Position.X, IconRect.Transform.Position.Y);

    public Tween DOScaleSharp() => RectScale.DOSinglePulsoSharp(IconRect, PulseSeconds, PulseSeconds, s_pulse, null);
}
