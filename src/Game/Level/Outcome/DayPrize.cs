namespace Fenholt.Level;

/// <summary>Calculates and pays the prize of a won day.</summary>
/// <param name="won">Records what has been paid. A day that was won before gives little.</param>
public sealed class DayPrize(UserDataAccessService data, DayDataConfigAccessor? day, WonDayData won)
{
    const float PenaltyForRepeatedDay = 0.1f;

    readonly HeroDataAccessor _hero = data.progress.getCurrentChoosedHero()!;

    public float Modifier => won.is_repeated ? PenaltyForRepeatedDay : 1;

    /// <summary>Experience is counted in whole points.</summary>
    public int Experience => won.is_repeated || day is null ? 0 : (int)((1 + _hero.stats.exp_gain / 100) * day.xp);

    /// <summary>Pays the missing part. The prize is first paid when it is announced, so that it is not lost if the program ends then.</summary>
    /// <param name="multiplier">How many times the coins are paid in total.</param>
    public void Pay(int multiplier)
    {
        if (multiplier <= won.paid_times) return;
        var before = won.paid_times;
        won.paid_times = multiplier;
        try
        {
            if (day?.reward is not { } rewards) Log.Error("Reward of level is null");
            else
                foreach (var reward in rewards.Values)
                {
                    var grows = reward.resource_name == DataStrings.Resources.coins;
                    data.resources.tryIncreaseResourceCount(reward.resource_name, Share(multiplier) - Share(before));

                    int Share(int times) => (int)((grows ? times : Math.Min(times, 1)) * Modifier * reward.resource_count);
                }
        }
        catch (Exception error) { Log.Error($"Error occurred upon reward assigning. Error:\n{error.Message}\n{error.StackTrace}"); }
        if (before == 0) _hero.levelManager.AddXP(Experience);
    }
}
