using System.Globalization;

namespace Fenholt.UI;

/// <summary>The level's clock: a hand that turns once a day, and the day's number.</summary>
public sealed class Watch : Component
{
    const float BarStep = 0.1f, StepSeconds = 0.5f, SectionSeconds = 1;

    public float anglePerHour = 15;
    public required Transform pointerPivot;
    public required Label dayText;

    /// <summary>Progress bars of day and night, with the fill amounts at which they can stop.</summary>
    public Image? fullDay;
    public Image? fullNight;
    public float[] dayStopFillValues = [];
    public float[] nightStopFillValues = [];

    /// <summary>Fills the night's bar up to the next stop at each nightfall.</summary>
    public bool debugSectionEnabler;

    DayNightCycle _dayCycle = null!;

    [Inject]
    public void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    protected override void OnEnabled()
    {
        DayNightCycle.onMorning += RefreshDay;
        DayNightCycle.onDay += RefreshDay;
        DayNightCycle.onSunset += RefreshDay;
        // A clock in a window would otherwise show another time in its first frame.
        RefreshDay();
        TurnHand();
    }

    protected override void OnDisabled()
    {
        DayNightCycle.onMorning -= RefreshDay;
        DayNightCycle.onDay -= RefreshDay;
        DayNightCycle.onSunset -= RefreshDay;
        DayNightCycle.onNight -= NightToNextSection;
    }

    protected override void OnFirstRun()
    {
        RefreshDay();
        if (debugSectionEnabler) DayNightCycle.onNight += NightToNextSection;
    }

    protected override void OnPhysicsStep() => TurnHand();

    void TurnHand() => pointerPivot.LocalAngle = -anglePerHour * _dayCycle.dayTime.ToHours(ignoreDays: true);

    public void RefreshDay() => dayText.Text = (_dayCycle.dayTime.D + 1).ToString(CultureInfo.InvariantCulture);

    public void MoreDay(float value) => Fill(fullDay, value);
    public void MoreDay() => MoreDay(BarStep);
    public void MoreNight(float value) => Fill(fullNight, value);
    public void MoreNight() => MoreNight(BarStep);
    public void DayToNextSection() => FillToNext(fullDay, dayStopFillValues);
    public void NightToNextSection() => FillToNext(fullNight, nightStopFillValues);

    static void Fill(Image? bar, float more) => bar?.FillTo(Math.Clamp(bar.FillAmount + more, 0, 1), StepSeconds);

    static void FillToNext(Image? bar, float[] stops)
    {
        if (bar is null) return;
        foreach (var stop in stops)
        {
            if (stop <= bar.FillAmount) continue;
            bar.FillTo(stop, SectionSeconds);
            return;
        }
    }
}
