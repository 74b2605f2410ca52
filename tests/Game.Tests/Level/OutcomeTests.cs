/*
 * Checks what the end of a day writes into the progress: victory, loss, revival, leaving for the
 * map and closing the game. Each test starts a Village, mostly at a chosen day, brings about an
 * outcome through Win, a rule or a deadly blow, and answers the windows through the callbacks kept
 * in level.Shown. Then it compares the current try, the hero's record and the mark that a save is
 * due.
 */
namespace Fenholt.Tests;

public sealed class OutcomeTests
{
    [Theory]
    [InlineData(0, 1, false, 1)]
    [InlineData(8, 9, false, 1)]
    // The next set is harder.
    [InlineData(9, 0, true, 1.1f)]
    public void A_won_day_leads_to_the_next_one_and_the_tenth_to_a_new_set(int day, int next, bool skipsDay, float difficulty)
    {
        using var level = new Village(village => (village.Try.day_num, village.Try.barricade_revived, village.Try.woodcutter_spawned) = (day, true, true));
        var set = level.Data.tryGetSetData("map-1", "set-1")!;
        // Leaves the tested day as the only one not yet passed at the first attempt. The set
        // itself gets its mark only when that day is the last one, 9.
        foreach (var other in set.days.Values) other.PassByFirstAttempt = other != set.getDay(day);

        Win(level);
        // A second victory on the same day must change nothing: day 0 leads to 1, not to 2.
        Win(level);
        Assert.Equal((next, skipsDay, difficulty), (level.Try.day_num, level.Try.skip_day, level.Try.difficultyMultiplier));
        // Both were set to true at the start, so this shows that they are cleared for the next
        // day.
        Assert.False(level.Try.barricade_revived || level.Try.woodcutter_spawned);
        Assert.True(level.World.Time.IsPaused);
        Assert.Equal(day == 9, set.attribution.PassByFirstAttepmt);
    }

    /// <summary>
    /// The coins are the total after multiplying, so 58 is twice 29. Gems and experience do not
    /// grow with the multiplier.
    /// </summary>
    [Theory]
    [InlineData(false, false, 1, 29, 5, 50)]
    [InlineData(false, false, 2, 58, 5, 50)]
    [InlineData(true, false, 1, 29, 5, 50)]
    [InlineData(true, true, 2, 5, 0, 0)]
    public void The_prize_is_paid_at_the_victory_and_the_rest_when_it_is_doubled(
        bool wonBefore, bool repeatedDaysPayLess, int multiplier, int coins, int gems, int xp)
    {
        using var level = new Village();
        level.Data.getDayData("map-1", "set-1", 0)!.Passed = wonBefore;
        level.Rules.Outcome.enableRewardPenaltyAfterFirstLevelPass = repeatedDaysPayLess;
        var before = Owned();
        Win(level);
        // The single prize is paid at once and the rest on collecting. The integer division
        // matters in the last case: 5 / 2 gives 2 at the victory, and the remaining 3 come later.
        Assert.Equal((before.Coins + coins / multiplier, before.Gems + gems, before.Xp + xp), Owned());
        Assert.Equal(xp, level.Shown.Xp);

        level.Shown.Collect!(multiplier);
        // Collecting again must not pay again.
        level.Shown.Collect!(multiplier);
        Assert.Equal((before.Coins + coins, before.Gems + gems, before.Xp + xp), Owned());

        (int Coins, int Gems, int Xp) Owned() =>
            (level.Data.resources.tryGetResourceCount("coins"), level.Data.resources.tryGetResourceCount("gems"), level.HeroRecord.levelManager.xp);
    }

    [Fact]
    public void The_hero_can_be_revived_once_in_a_set()
    {
        using var level = new Village(village => village.Try.day_num = 4);
        level.Hero.ReceiveDamage(9999, DamageType.Chopping);
        Assert.True(level.World.Time.IsPaused);
        // Switching to another window does not accept the loss.
        level.World.TellFocus(false);
        level.World.TellFocus(true);

        level.Shown.Revive!();
        level.Run(0.1f);
        // The revival lets the time run again, gives back half of the health and keeps the day.
        Assert.Equal((1, level.Hero.MaxHealth / 2, 4), (level.World.Time.Scale, level.Hero.Health, level.Try.day_num));
        level.Run(6);
        level.Hero.ReceiveDamage(9999, DamageType.Chopping);
        // No callback means that no second revival is offered.
        Assert.Null(level.Shown.Revive);

        level.Shown.Accept!();
        // The mark of the revival is cleared with the loss, so it does not carry over into the new
        // set.
        Assert.Equal((0, true, false), (level.Try.day_num, level.Try.skip_day, level.Try.revived_by_add));
    }

    [Fact]
    public void Closing_the_game_accepts_a_loss()
    {
        using var level = new Village(village => village.Try.day_num = 4);
        // Moves the hero away from his start, so the 0 expected below can only come from the reset
        // and not from his saved place.
        level.Hero.Position += new System.Numerics.Vector3(30, 0, 0);
        level.Hero.ReceiveDamage(9999, DamageType.Chopping);
        level.World.TellFocus(false);
        level.World.TellQuitting();
        // Nobody called Accept, yet the try is back at day 0 and the save is due.
        Assert.Equal((0, 0, true), (level.Try.day_num, level.HeroRecord.posX, level.Data.saving.dataWillSaveOnExit));
    }

    [Fact]
    public void Leaving_a_day_saves_its_progress()
    {
        using var level = new Village(village => village.Try.day_num = 4);
        // A little over 30 s, so that the clock has surely passed the full second 30 that is
        // expected below.
        level.Run(30.1f);
        Assert.False(level.Data.saving.dataWillSaveOnExit);

        level.Rules.ReturnToMeta.ReturnToMetaByUserIntent();
        // A victory after leaving no longer counts: the day stays 4.
        Win(level);
        Assert.Equal((4, 30, true), (level.Try.day_num, level.Try.day_time, level.Data.saving.dataWillSaveOnExit));
        Assert.True(level.RunUntil(() => level.World.Scenes.Active.Name == "MetaScene", limit: 1));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Exiting_saves_the_day_but_a_restart_after_an_update_does_not(bool isUpdate)
    {
        using var level = new Village(village => village.Try.day_num = 4);
        level.Run(30.1f);
        if (isUpdate) level.Host.Restart();
        else level.Host.Quit();
        // Told in both cases, so the difference in the result comes only from Restart or Quit
        // before it.
        level.World.TellQuitting();
        Assert.Equal(isUpdate ? (0, false) : (30, true), (level.Try.day_time, level.Data.saving.dataWillSaveOnExit));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Changes_in_the_last_frame_of_a_day_are_saved(bool isWon)
    {
        using var level = new Village(village => village.Try.day_num = 4);
        level.Run(0.1f);
        // Both tasks run in the same step, the end of the day first. The health of 77 is saved
        // only if the record is written after the later task too.
        level.World.Tasks.Post(isWon ? level.Rules.Outcome.invokeWin : level.Rules.ReturnToMeta.ReturnToMetaByUserIntent);
        level.World.Tasks.Post(() => level.Hero.Health = 77);
        level.World.Step(0);
        Assert.Equal((77, isWon ? 5 : 4), (level.HeroRecord.hp, level.Try.day_num));
    }

    [Theory]
    [InlineData("looks away")]
    [InlineData("goes to the map")]
    public void The_next_day_starts_without_the_harvest_and_the_hour_of_a_won_day(string way)
    {
        using var level = new Village(village => village.Try.day_num = 4);
        // Something gathered on day 4, which must not turn up in the memory of day 5.
        level.World.Scenes.Active.Find<ResourceManager>()!.mushrooms.OverwriteValue(5);
        level.Run(0.1f);
        Win(level);
        // Both ways would save a running day. After the victory the try already belongs to day 5,
        // so the state of the finished level must not be written into it.
        if (way == "looks away") level.World.TellFocus(false);
        else level.Rules.ReturnToMeta.ReturnToMetaByUserIntent();
        Assert.Equal((5, null, 0, 0), (level.Try.day_num, level.Try.day_memory, level.Try.day_clock, level.Try.day_time));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Flying_missiles_are_removed_at_the_end_of_a_day(bool isWon)
    {
        using var level = new Village();
        var scene = level.World.Scenes.Active;
        var stuck = scene.Create(Templates.Arrow, new(3, -4, 0)).Require<Projectile>();
        stuck.Stick();
        scene.Create(Templates.Arrow, new(5, 2, 0));
        scene.Create(Templates.Grenade, new(7, 2, 0));
        // Makes sure that all three are there, or the check after the end of the day would prove
        // little.
        Assert.Equal(3, scene.FindAll<Missile>().Count);
        if (isWon) Win(level);
        else level.Rules.Outcome.invokeLoose();
        level.Run(0.1f);
        // Only the arrow that already stuck may stay, while the flying arrow and the grenade are
        // gone.
        Assert.Equal([stuck], scene.FindAll<Missile>());
    }

    static void Win(Village level)
    {
        // Posted as a task, so the victory is handled within a frame of the world. The step of
        // length 0 runs it without moving the clock.
        level.World.Tasks.Post(() => level.Rules.Outcome.OnEvent(new WinRulePassedEvent(WinType.DayEnded, DateTime.Now)));
        level.World.Step(0);
    }
}
