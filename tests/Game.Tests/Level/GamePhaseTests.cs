/*
 * Plays single days and checks what depends on their phase: clock, big waves, look, announcements
 * and music. Some tests use a Village, others a PlayedGame with its labels and signs. Waiting is
 * done with a condition that is asked again and again until it is true or a limit runs out, and
 * several conditions also act, for instance by killing enemies or healing the hall. For music,
 * Hear is such a condition: it records the tunes and never ends the wait.
 */
namespace Fenholt.Tests;

public sealed class GamePhaseTests
{
    [Fact]
    public void The_clock_stops_during_the_blood_moon_until_all_enemies_are_dead()
    {
        using var level = new Village(village => village.Try.day_num = 9);
        level.Hero.IsImmortal = true;
        PostVolume[] looks = [level.Rules.UsualLook, level.Rules.RedLook];
        level.GoToHour(17);
        Assert.Equal([1, 0], looks.Select(look => look.Weight));

        level.GoToHour(18);
        level.Run(5);
        Assert.Equal([0, 1], looks.Select(look => look.Weight));
        level.GoToHour(23);
        // KillAll still sees no end of the day after 40 seconds, and the clock waits at 23 with
        // the wave running. The end has to come within the longer wait that follows.
        Assert.False(level.RunUntil(KillAll, limit: 40));
        Assert.Equal((23, true), (level.Day.dayTime.H, level.Rules.BigWaves.BigWaveRunning));
        Assert.True(level.RunUntil(KillAll, limit: 200));
        Assert.Equal(23, level.Day.dayTime.H);

        bool KillAll()
        {
            // The copy is needed because a killed enemy may leave the list during the loop.
            foreach (var enemy in level.Enemies.ToArray()) enemy.ReceiveDamage(9999, DamageType.Holy);
            return level.Shown.Collect is not null;
        }
    }

    [Theory]
    [InlineData(3, false, "day night")]
    [InlineData(4, true, "day night battle")]
    [InlineData(8, true, "day night battle")]
    public void Big_waves_have_battle_music(int day, bool comes, string music)
    {
        using var level = new Village(village => village.Try.day_num = day);
        var heard = new List<string>();
        level.Hero.IsImmortal = true;
        level.GoToHour(17);
        Assert.False(level.Rules.BigWaves.BigWaveRunning);
        level.GoToHour(18);
        // Listen returns false, so the wave or the limit ends the wait. It stands first so that
        // music is recorded at every check.
        level.RunUntil(() => Listen() || level.Rules.BigWaves.BigWaveRunning, 80);
        level.RunUntil(Listen, 4);
        Assert.Equal((comes, music), (level.Rules.BigWaves.BigWaveRunning, string.Join(" ", heard)));

        bool Listen()
        {
            // The hall is healed at each check to keep it standing while the test waits.
            level.Town.MainHall.integrity.HealToMaxHP();
            return Hear(level, heard);
        }
    }

    [Theory]
    [InlineData(3, "")]
    [InlineData(4, "crowds")]
    [InlineData(9, "red tonight")]
    public void Big_waves_and_the_red_moon_are_announced_at_the_start_of_the_day(int day, string news)
    {
        using var game = new PlayedGame(day);
        game.PlayUntil(() => News().Length > 0, limit: 25);
        Assert.Equal(news, News());

        // Gives the first of the two texts that a label contains, or an empty string. On day 3
        // nothing is expected, so the wait uses its whole limit.
        string News() => Array.Find(["crowds", "red tonight"], words => game.Scene.FindAll<Label>().Exists(label => label.Text.Contains(words))) ?? "";
    }

    [Fact]
    public void The_news_of_the_red_moon_stay_until_they_can_be_read()
    {
        using var game = new PlayedGame(day: 9);
        var (story, letters) = (game.Scene.Find<StoryTeller>()!, game.Scene.Find<AlertsDialogueBox>()!.DialoguePlayer);
        var news = game.Scene.Find<BigWaveAlertController>()!.redMoonLine;
        Assert.True(game.PlayUntil(() => story.IsTelling(news) && letters.IsPlaying, limit: 5));
        Assert.True(game.PlayUntil(() => !letters.IsPlaying, limit: 5));
        game.Run(2);
        Assert.True(story.IsTelling(news));
    }

    [Fact]
    public void A_sign_blinks_on_the_side_of_a_big_wave()
    {
        using var game = new PlayedGame(day: 6);
        game.GoToHour(18.1f);
        var signs = game.Scene.Find<BigWaveAlertController>()!;
        game.Scene.Find<Player>()!.IsImmortal = true;
        Assert.True(game.PlayUntil(ComesWhileHallStands, limit: 60));
        Assert.True(game.PlayUntil(() => Shows(signs.rightWaveAlert), limit: 3));
        Assert.False(Shows(signs.leftWaveAlert));
        // The sign must fade again after it was seen, which makes it a blink.
        Assert.True(game.PlayUntil(() => !Shows(signs.rightWaveAlert), limit: 3));

        static bool Shows(BigWaveAlertView? sign) => sign!.Require<Image>().Color.A > 0.8f;

        bool ComesWhileHallStands()
        {
            game.Scene.Find<GameManager>()!.MainTownHall!.attachedToBuilding!.integrity.HealToMaxHP();
            return signs.BigWaveRunning;
        }
    }

    /// <summary>The music from the morning until the victory, with a visit underground. Only one piece plays at a time.</summary>
    [Theory]
    [InlineData(1, "day battle win menu")]
    [InlineData(9, "day battle blood-moon win menu")]
    public void Only_one_piece_of_music_plays_at_a_time(int day, string expected)
    {
        using var level = new Village(village => village.Try.day_num = day);
        var heard = new List<string>();
        level.Hero.IsImmortal = true;
        Listen(3);
        level.GoToHour(16);
        Descend(-56);
        Listen(5);
        // Night falls while the hero is underground.
        level.GoToHour(18);
        Listen(5);
        Descend(56);
        Listen(5);
        level.Rules.Outcome.invokeWin();
        Listen(12);
        Assert.Equal(expected, string.Join(" ", heard));

        // Offset and position change by the same amount and so stay in step; -56 and later 56
        // bring the hero back to his old height.
        void Descend(float way)
        {
            level.Hero.movement.YOffset += way;
            level.Hero.Position += new Vector3(0, way, 0);
        }

        void Listen(float seconds) => level.RunUntil(() => Hear(level, heard), seconds);
    }

    [Fact]
    public void The_music_ends_with_a_defeat_and_returns_when_the_hero_is_revived()
    {
        using var level = new Village(village => village.Try.day_num = 4);
        var heard = new List<string>();
        level.GoToHour(18);
        Listen(3);
        level.Hero.ReceiveDamage(9999, DamageType.Chopping);
        Listen(3);
        level.Shown.Revive!();
        Listen(5);
        level.Rules.Outcome.invokeLoose();
        // Silence adds nothing to the list, so the long wait also shows that no other tune follows
        // the defeat.
        Listen(30);
        Assert.Equal("night loss night loss", string.Join(" ", heard));
        Assert.False(level.World.Scenes.Find<AmbientMusicSys>()!._musicSource.IsPlaying);

        void Listen(float seconds) => level.RunUntil(() => Hear(level, heard), seconds);
    }

    /// <summary>
    /// Notes the tune that plays now if it differs from the last one: day, day, battle becomes "day
    /// battle". Fails if two music sources play at once, while silence is allowed. The result is
    /// false so that RunUntil goes on to its limit.
    /// </summary>
    static bool Hear(Village level, List<string> heard)
    {
        var tunes = level.World.Scenes.Lasting.FindAll<AudioSource>().Concat(level.World.Scenes.Active.FindAll<AudioSource>())
            .Where(static source => source is { Group: SoundGroups.Music, IsPlaying: true })
                .Select(static source => Path.GetFileNameWithoutExtension(source.Clip!.Name))
                .ToArray();
        Assert.InRange(tunes.Length, 0, 1);
        if (tunes is [var tune] && heard.LastOrDefault() != tune) heard.Add(tune);
        return false;
    }
}
