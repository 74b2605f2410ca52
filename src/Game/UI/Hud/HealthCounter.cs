using System.Globalization;

namespace Fenholt.UI;

/// <summary>Shows the hero's health while it is not full.</summary>
public sealed class HealthCounter : Component
{
    public required Image fill;
    public required Label number;
    public required Transform heart;

    /// <summary>Seconds for fading in or out.</summary>
    public float fadeTime = 0.25f;

    Player _hero = null!;
    CanvasGroup _group = null!;
    int _shown;

    [Inject]
    void Construct(Player hero) => _hero = hero;

    protected override void OnCreated() => (_group = Require<CanvasGroup>()).Alpha = 0;

    protected override void OnFrame()
    {
        var step = World.Time.Delta / fadeTime;
        _group.Alpha += Math.Clamp((_hero.Health < _hero.MaxHealth ? 1 : 0) - _group.Alpha, -step, step);
        fill.FillAmount = _hero.Health / _hero.MaxHealth;
        var left = (int)MathF.Ceiling(MathF.Max(_hero.Health, 0));
        if (left == _shown) return;
        // Frequent hits would restart the animation again and again, and the heart would hardly move.
        if (left < _shown && !heart.IsTweening()) heart.PunchScale(new Vector3(0.35f, 0.35f, 0), 0.3f, vibrato: 2);
        _shown = left;
        number.Text = left.ToString(CultureInfo.InvariantCulture);
    }
}
