namespace Fenholt.Enemies;

/// <summary>Whoever waits below the strip strikes with full strength only at the end of a set: curious heroes come early.</summary>
public sealed class StrongerByDays : Component
{
    public float least = 0.4f;

    DayNightCycle _day = null!;

    [Inject]
    void Construct(DayNightCycle day) => _day = day;

    // After the balance table has told its numbers.
    protected override void OnFirstRun()
    {
        if (Require<Enemy>().AttackType is { } attack) attack.Damage *= MathF.Max(_day.dayTime.ShareOfSet, least);
    }
}
