namespace Fenholt.Tests;

public sealed class GamePhaseTests
{
    [Fact]
    public void Under_the_blood_moon_the_clock_stops_until_the_last_enemy_is_dead()
    {
        using var level = new PlayedLevel(set => set.day_num = 9);
        level.Hero.IsImmortal = true;
        PostVolume[] looks = [level.Rules.UsualLook, level.Rules.RedLook];
        level.GoToHour(17);
        Assert.Equal([1, 0], looks.Select(look => look.Weight));

        level.GoToHour(18);
        level.Run(5);
        Assert.Equal([0, 1], looks.Select(look => look.Weight));
        level.GoToHour(23);
        Assert.False(level.RunUntil(KillAll, limit: 40));
        Assert.Equal((23, true), (level.Day.dayTime.H, level.Rules.BigWaves.BigWaveRunning));
        Assert.True(level.RunUntil(KillAll, limit: 200));
        Assert.Equal(23, level.Day.dayTime.H);

        bool KillAll()
        {
            foreach (var enemy in level.Enemies.ToArray()) enemy.ReceiveDamage(9999, DamageType.Holy);
            return level.Shown.Collect is not null;
        }
    }

    [Fact]
    public void Underground_there_is_battle_music_and_above_there_are_birds()
    {
        using var level = new PlayedLevel();
        var music = level.World.Scenes.Active.Find<NightState>()!.musicController.AudioSource;
        level.Run(1);
        Assert.False(music.IsPlaying);

        level.Hero.movement.yOffset = -60;
        level.Hero.Position += new Vector3(0, -56, 0);
        level.Run(3);
        Assert.Equal((true, 0.9f), (music.IsPlaying, music.Volume));

        level.Hero.movement.yOffset = -4;
        level.Hero.Position += new Vector3(0, 56, 0);
        level.Run(3);
        Assert.False(music.IsPlaying);
    }
}
