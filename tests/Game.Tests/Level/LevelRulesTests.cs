/*
 * Plays days of a level with its real rules and checks who wins, when the day ends and what is
 * carried over. Play runs a Village with an action for the hero, such as Fight, until the window
 * for the prize or the one for the loss has been shown, and packs the result into a PlayedDay. The
 * other tests jump to an hour or call a rule directly, then read the state of the level.
 */
namespace Fenholt.Tests;

/// <summary>Whole days, from morning to their end.</summary>
public sealed class LevelRulesTests
{
    [Fact]
    public void A_fighting_hero_wins_the_day_with_the_same_result_each_time()
    {
        var first = Play(Fight);
        Assert.Equal((true, false), (first.Won, first.Lost));
        // Sorted, because the expected places are listed wave by wave, while the enemies of both
        // sides may arrive mixed.
        Assert.Equal(first.Expected.Order(), first.CameFrom.Order());
        Assert.Equal((1, false), (first.DayNumber, first.SkipsDay));
        // Compared as text, since records compare their arrays by reference. The text holds the
        // end time, the health and the order of arrivals, so a small difference between the two
        // runs shows.
        Assert.Equal(first.ToString(), Play(Fight).ToString());
    }

    [Fact]
    public void A_wounded_hero_outside_the_walls_loses_the_day()
    {
        var day = Play(static level =>
        {
            level.World.Input.ReleaseAll();
            // The keys are released in each frame, so he stops once he is more than 10 beyond the
            // left line.
            var isOut = level.Hero.Position.X < level.Town.LeftLine.Position.X - 10;
            if (!isOut) level.World.Input.Press(Key.A);
            // Capped again in each frame, so healing cannot save him.
            level.Hero.Health = MathF.Min(level.Hero.Health, 5);
        });
        Assert.Equal((false, true, 0), (day.Won, day.Lost, day.DayNumber));
        Assert.InRange(day.End.ToHours(ignoreDays: true), 18, 24);
    }

    [Fact]
    public void The_day_is_won_at_midnight_even_if_enemies_are_left()
    {
        using var level = new Village(village => village.Try.day_num = 2);
        level.GoToHour(18);
        level.GoToHour(23);
        Assert.True(level.RunUntil(() => level.Shown.Collect is not null, limit: 20));
        // Day 2 ends when the clock reaches day 3, hour 0. The seconds are cleared because some
        // may pass before the window is noticed.
        Assert.Equal(new DayTime(3, 0, 0, 0), level.Day.dayTime with { S = 0 });
        Assert.NotEmpty(level.Enemies);
    }

    [Fact]
    public void The_hero_has_full_health_after_a_lost_set()
    {
        using var level = new Village(village => village.Try.day_num = 2);
        level.Hero.Health = 20;
        level.Rules.Outcome.invokeLoose();
        level.Shown.Accept!();
        Assert.Equal((0, level.HeroRecord.stats.maxhealth), (level.Try.day_num, level.HeroRecord.hp));
    }

    [Fact]
    public void A_reloaded_level_receives_each_nightfall_once()
    {
        using var level = new Village(village => village.Try.day_num = 2);
        // Each round reaches a nightfall and then loads the level anew. A listener left behind by
        // an earlier level would answer the next nightfall as well.
        for (var i = 0; i < 2; i++)
        {
            level.GoToHour(18);
            level.Load();
        }
        var started = 0;
        level.Rules.SkipNight.tick = 5;
        level.Rules.SkipNight.SpeedUp();
        level.Rules.Waves.OnWaveSpawnStart += _ => started++;
        level.GoToHour(18);
        // The night ends the speed-up of 5 that was set before it.
        Assert.Equal(1, level.Day.CurrentTick);
        level.Run(20);
        // A wave started by two listeners would be counted twice. The limit of 19 leaves a second
        // of reserve within the 20 that were run.
        Assert.Equal(level.ComingWaves.Count(static wave => wave.wave_delay < 19), started);
    }

    [Fact]
    public void All_state_machines_run_in_every_frame()
    {
        using var level = new Village(village => village.Try.day_num = 9);
        var minds = level.World.Scenes.Active.FindAll<StateManager>(includeInactive: true);
        // Assert.All also passes for an empty list, so the number is checked first.
        Assert.True(minds.Count > 20);
        Assert.All(minds, mind => Assert.Equal(-1, mind.skipFrames.skipFramesCount));
    }

    sealed record PlayedDay(bool Won, bool Lost, int DayNumber, bool SkipsDay, DayTime End, float Health, int[] Expected, int[] CameFrom)
    {
        public override string ToString() => $"{Won} {Lost} {DayNumber} {End} {Health} {string.Join(' ', CameFrom)}";
    }

    static PlayedDay Play(Action<Village> act)
    {
        using var level = new Village();
        var (left, right) = (level.Town.LeftLine.Position.X - 50, level.Town.RightLine.Position.X + 50);
        // One rounded place for each enemy: a wave of three from the left gives the left place
        // three times.
        int[] expected =
        [
            .. from wave in level.ComingWaves
               from place in Enumerable.Repeat(wave.direction == "left" ? left : right, wave.getEnemy().Values.Sum())
               select (int)MathF.Round(place),
        ];
        var (cameFrom, there) = (new List<int>(), new HashSet<Enemy>());
        // The condition also does the work: whenever it is asked, the hero acts and the new
        // enemies are noted.
        var isOver = level.RunUntil(() =>
        {
            act(level);
            // The pool reuses dead enemies for new ones.
            var now = level.Enemies.ToHashSet();
            // Compared with the previous look only, not with all enemies seen so far, so a reused
            // enemy counts again after it was missing once.
            cameFrom.AddRange(now.Except(there).Select(enemy => (int)MathF.Round(enemy.Position.X)));
            there = now;
            return level.Shown.Collect is not null || level.Shown.Accept is not null;
        }, limit: 500);
        Assert.True(isOver);
        return new(level.Shown.Collect is not null, level.Shown.Accept is not null, level.Try.day_num, level.Try.skip_day,
            level.Day.dayTime, level.Hero.Health, expected, [.. cameFrom]);
    }

    /// <summary>Turns the hero to the nearest enemy. He attacks by himself.</summary>
    static void Fight(Village level)
    {
        level.World.Input.ReleaseAll();
        var x = level.Hero.Position.X;
        if (level.Enemies.MinBy(enemy => MathF.Abs(enemy.Position.X - x)) is not { } nearest) return;
        var way = nearest.Position.X - x;
        // The product is negative when the enemy is behind him: a way of -3 while he faces right,
        // with scale 1, presses A. Otherwise no key is held and he stays where he is.
        if (way * level.Hero.Transform.LocalScale.X < 0) level.World.Input.Press(way < 0 ? Key.A : Key.D);
    }
}
