using Fenholt.Engine;
using Fenholt.Level;

namespace Fenholt.Tests.Level;

/// <summary>Whole days, from morning to their end.</summary>
public sealed class LevelRulesTests
{
    [Fact]
    public void A_hero_who_faces_his_enemies_wins_the_day_and_it_goes_the_same_way_each_time()
    {
        var first = Play(Fight);
        Assert.Equal((true, false), (first.Won, first.Lost));
        Assert.Equal(first.Expected.Order(), first.CameFrom.Order());
        Assert.Equal((3, false), (first.DayNumber, first.SkipsDay));
        Assert.Equal(first.ToString(), Play(Fight).ToString());
    }

    [Fact]
    public void A_hero_who_turns_his_back_on_them_loses_it()
    {
        var day = Play(static _ => { });
        Assert.Equal((false, true, 2), (day.Won, day.Lost, day.DayNumber));
        Assert.InRange(day.End.ToHours(ignoreDays: true), 18, 24);
    }

    [Fact]
    public void A_night_that_nobody_ends_is_over_at_midnight()
    {
        var day = Play(static level => level.Hero.IsImmortal = true);
        Assert.Equal((true, new DayTime(3, 0, 0, 0)), (day.Won, day.End with { S = 0 }));
    }

    [Fact]
    public void A_level_opened_again_and_again_hears_nightfall_once()
    {
        using var level = new PlayedLevel(set => set.day_num = 2);
        for (var i = 0; i < 2; i++)
        {
            level.GoToHour(18);
            level.Load();
        }
        var nightfalls = 0;
        level.Rules.SkipNight.tick = 5;
        level.Rules.SkipNight.SpeedUp();
        level.Rules.Waves.OnWaveSpawnStart += _ => nightfalls++;
        level.GoToHour(18);
        Assert.Equal(1, level.Day.CurrentTick);
        level.Run(20);
        Assert.Equal((1, level.ComingWaves[0].getEnemy().Values.Sum()), (nightfalls, level.Enemies.Count()));
    }

    sealed record PlayedDay(bool Won, bool Lost, int DayNumber, bool SkipsDay, DayTime End, float Health, int[] Expected, int[] CameFrom)
    {
        public override string ToString() => $"{Won} {Lost} {DayNumber} {End} {Health} {string.Join(' ', CameFrom)}";
    }

    static PlayedDay Play(Action<PlayedLevel> act)
    {
        using var level = new PlayedLevel(set => set.day_num = 2);
        // All of them 50 beyond the walls.
        int[] expected =
        [
            .. from wave in level.ComingWaves
               from place in Enumerable.Repeat(wave.direction == "left" ? -86 : 96, wave.getEnemy().Values.Sum())
               select place,
        ];
        var cameFrom = new Dictionary<object, int>();
        var isOver = level.RunUntil(() =>
        {
            act(level);
            if (level.Day.CurrentPhase == DayPhase.Night)
                foreach (var enemy in level.Enemies) cameFrom.TryAdd(enemy, (int)MathF.Round(enemy.Position.X));
            return level.Shown.Collect is not null || level.Shown.Accept is not null;
        }, limit: 500);
        Assert.True(isOver);
        return new(level.Shown.Collect is not null, level.Shown.Accept is not null, level.Try.day_num, level.Try.skip_day,
            level.Day.dayTime, level.Hero.health, expected, [.. cameFrom.Values]);
    }

    /// <summary>Turns to whoever is nearest; the blows come by themselves.</summary>
    static void Fight(PlayedLevel level)
    {
        level.World.Input.ReleaseAll();
        var x = level.Hero.Position.X;
        if (level.Enemies.MinBy(enemy => MathF.Abs(enemy.Position.X - x)) is not { } nearest) return;
        var way = nearest.Position.X - x;
        if (way * level.Hero.Transform.LocalScale.X < 0) level.World.Input.Press(way < 0 ? Key.A : Key.D);
    }
}
