/*
 * Plays the daily gifts on the map page with a clock that the tests turn, and checks the coins,
 * the crossed cards and the stored streak.
 */
namespace Fenholt.Tests;

public class DailyRewardTests
{
    [Fact]
    public void There_is_one_reward_a_day_even_if_the_clock_is_changed()
    {
        var clock = new WallClock();
        using var page = new OpenPage("map", clock);
        page.Click("Gifts");
        page.Run(0.7f);
        Assert.Equal("Come back in 24:00:00 for your reward", page.Find<DailyRewardsManager>()._headerText.Text);
        // The coins are running totals: 24.1 hours after the first claim brings 5 more. After the
        // jump back by 9000 hours the wait counts from the new time, so 24.1 hours later 10 are
        // added, and 500 hours still bring one reward of 15.
        foreach (var (hours, coins) in ((double, int)[])
            [(0, 50), (23.9, 50), (0.2, 55), (0.1, 55), (23.8, 55), (-9000, 55), (23.9, 55), (0.2, 65), (500, 80)])
        {
            clock.Turn(hours);
            page.Run(0.1f);
            page.Click("Claim");
            page.Click("Claim");
            Assert.Equal(coins, page.User.resources.tryGetResourceCount("coins"));
        }
    }

    [Fact]
    public void The_series_continues_after_a_missed_claim_and_starts_again_after_the_gems()
    {
        var clock = new WallClock();
        using var page = new OpenPage("map", clock);
        for (var day = 1; day <= 8; day++)
        {
            clock.Turn(25);
            page.Run(0.1f);
            // A visit without a claim must not lose the reward.
            page.World.Scenes.Load("map");
            page.Run(0.5f);
            page.Click("Gifts");
            page.Run(0.7f);
            page.Click("Claim");
            // The seventh claim completes the series, so 7 % 7 expects no crosses, and day 8 shows
            // one again.
            Assert.Equal(day % 7, page.Find<DailyRewardsManager>()._rewardItems.Count(static card => card._crossImage.Enabled));
            page.World.Scenes.Load("map");
            page.Run(0.5f);
        }
        Assert.Equal(1, page.User.preferences.GetInt("currentStreak"));
    }
}
