/*
 * Checks how large the waves of enemies are, when they come and where they appear. The size rule
 * is tested on WaveConfig alone, while most other tests run a Village for some seconds and then
 * count enemies or OnWaveSpawnStart events. Handlers are attached before the seconds that they
 * observe, because earlier waves would be missed. One test reads a page instead and compares it
 * with the shipped balance numbers.
 */
namespace Fenholt.Tests;

public sealed class WaveTests
{
    [Theory]
    [InlineData(5, 1.1f, 5)]
    [InlineData(9, 1.1f, 9)]
    [InlineData(10, 1.1f, 11)]
    [InlineData(7, 1.5f, 10)]
    public void Later_sets_have_larger_waves(int count, float difficulty, int sent)
    {
        // The product is cut off, not rounded: 9 × 1.1 = 9.9 sends 9 enemies, and 7 × 1.5 = 10.5
        // sends 10.
        var wave = new WaveDataAccessor(new() { enemies = new() { ["zombie"] = new() { id = "zombie", count = count } } }, "", new([], false));
        Assert.Equal([new WaveEnemies("zombie", sent)], WaveConfig.BuildWave(wave, difficulty).enemyList);
    }

    [Fact]
    public void Enemies_of_a_wave_come_one_after_another()
    {
        using var level = Village.WithoutHero();
        level.Rules.Waves.StartWave(new() { enemyList = { new("zombie", count: 3, waitEnemy: 2) } }, delay: 0, aiMod: false);
        List<int> counts = [];
        for (var second = 0; second < 3; second++)
        {
            // Looks after 1, 3 and 5 seconds. With 2 seconds between enemies, each look falls
            // between two arrivals and finds one more.
            level.Run(second == 0 ? 1 : 2);
            counts.Add(level.Enemies.Count());
        }
        Assert.Equal([1, 2, 3], counts);
    }

    /// <summary>
    /// Enemies appear 50 beyond the outermost of wall, building site and hero. With a site at -20
    /// and the hero at -30, the left side gives -30 - 50 = -80. A hero very far out does not count:
    /// at 200, the right side still follows the site, 30 + 50 = 80.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, -50, 50)]
    // If the hero has left the walls, the enemies appear beyond him.
    [InlineData(10, 0, 0, -50, 60)]
    [InlineData(-30, 0, 0, -80, 50)]
    // A wall under construction counts like a finished one.
    [InlineData(0, -20, 0, -70, 50)]
    [InlineData(-30, -20, 0, -80, 50)]
    [InlineData(200, -20, 30, -70, 80)]
    public void Enemies_appear_out_of_view(float hero, float leftSite, float rightSite, float left, float right)
    {
        using var level = new Village();
        level.Run(0.1f);
        var (game, waves) = (level.Rules.GameManager, level.Rules.Waves);
        var (leftWall, rightWall) = (game.LastLeftBase.Position.X, game.LastRightBase.Position.X);
        // All positions are relative to the outermost wall of their side.
        if (leftSite != 0) game.LastLeftBuildingBarricade = new(leftWall + leftSite, -4, 0);
        if (rightSite != 0) game.LastRightBuildingBarricade = new(rightWall + rightSite, -4, 0);
        level.Hero.Position = new(hero < 0 ? leftWall + hero : hero > 0 ? rightWall + hero : 0, -4, 0);
        // A step of zero seconds runs the level once with the new positions, without game time
        // passing.
        level.World.Step(0);
        Assert.Equal((left, right), (waves.GetEnemyPosition(WaveDirection.Left).X - leftWall, waves.GetEnemyPosition(WaveDirection.Right).X - rightWall));
    }

    [Theory]
    [InlineData(2, 0)]
    [InlineData(3, 2)]
    [InlineData(8, 2)]
    public void Graves_add_enemies_to_the_waves_from_the_fourth_night_on(int day, int more)
    {
        // Days count from zero, so day_num 3 is the fourth night.
        using var level = new Village(village => village.Try.day_num = day);
        level.Run(0.1f);
        // Copied before the evening, so that waves added to or removed from the list later cannot
        // change the sum.
        var all = level.Rules.WaveList.Waves.ToArray();
        level.GoToHour(18);
        Assert.Equal(level.ComingWaves.Sum(wave => wave.getEnemy().Values.Sum()) + more, all.Sum(wave => wave.enemyList.Sum(enemies => enemies.count)));
    }

    [Fact]
    public void The_waves_of_a_continued_night_have_the_usual_delays()
    {
        // One level skips straight to the night, the other continues at 23:00, given in seconds.
        // Both must start their waves in the same whole seconds.
        Assert.Equal(Arrivals(clock: 0), Arrivals(clock: 23 * 3600));

        static List<int> Arrivals(int clock)
        {
            using var level = new Village(village => (village.Try.day_num, village.Try.day_clock, village.Try.skip_day) = (5, clock, clock == 0));
            List<int> seconds = [];
            level.Rules.Waves.OnWaveSpawnStart += _ => seconds.Add((int)level.World.Time.Now);
            // The hero does nothing for 70 seconds, and his death could cut the list short.
            level.Hero.IsImmortal = true;
            level.Run(70);
            return seconds;
        }
    }

    /// <summary>These pages show the effect of a changed balance table.</summary>
    [Theory]
    [InlineData("wave-0", -1)]
    [InlineData("wave-1", 1)]
    public void A_page_shows_all_enemies_of_a_wave_on_their_side(string name, int side)
    {
        using var page = new OpenPage(name);
        page.Run(0.5f);
        var wave = Battlefield.ShippedNumbers().configs.getDayConfigData("map-1", "set-1", 0)!.waves[name];
        var enemies = page.World.Scenes.Active.FindAll<Enemy>();
        Assert.Equal(wave.getEnemy().Values.Sum(), enemies.Count);
        Assert.All(enemies, enemy => Assert.Equal(side, MathF.Sign(enemy.Position.X)));
    }

    [Fact]
    public void The_green_fog_sends_its_wave_once()
    {
        using var level = new Village();
        level.Run(0.1f);
        var packs = 0;
        level.Rules.Waves.OnWaveSpawnStart += _ => packs++;
        var fog = level.World.Scenes.Find<GreenFogZombiesTrigger>()!.Position;
        // The hero enters the fog, leaves it and enters it again, because only a second entry can
        // show a repeated wave.
        foreach (var x in (float[])[fog.X, 0, fog.X])
        {
            level.Hero.Position = fog with { X = x };
            level.Run(0.5f);
        }
        Assert.Equal(1, packs);
    }
}
