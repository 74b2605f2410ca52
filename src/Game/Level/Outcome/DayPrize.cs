namespace Fenholt.Level;

/// <summary>What a won day is worth, and its payment.</summary>
/// <param name="isRepeated">A day that was won before gives little.</param>
public sealed class DayPrize(UserDataAccessService data, DayDataConfigAccessor? day, bool isRepeated)
{
    const float PenaltyForRepeatedDay = 0.1f;

    readonly HeroDataAccessor _hero = data.progress.getCurrentChoosedHero()!;

    public float Modifier => isRepeated ? PenaltyForRepeatedDay : 1;
    public float Experience => isRepeated || day is null ? 0 : (1 + _hero.stats.exp_gain / 100) * day.xp;

    /// <param name="multiplier">How many times the coins are paid.</param>
    public void Pay(int multiplier)
    {
        try
        {
            if (day?.reward is not { } rewards) Log.Error("Revard of level is null");
            else
                foreach (var reward in rewards.Values)
                {
                    var times = reward.resource_name == DataStrings.Resources.coins ? multiplier : 1;
                    data.resources.tryIncreaseResourceCount(reward.resource_name, (int)(times * Modifier * reward.resource_count));
                }
        }
        catch (Exception error) { Log.Error($"Error occured upon reward assigning. Error:\n{error.Message}\n{error.StackTrace}"); }
        _hero.levelManager.AddXP(Experience);
    }
}
