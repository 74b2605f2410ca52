namespace Fenholt.Scenes;

/// <summary>Fills a level with the maximum number of characters and arrows, to measure the time for a frame.</summary>
public static class FullNight
{
    public const int Characters = 150, Arrows = 60;

    /// <summary>Distances of the enemies: at the walls, or so far away that they reach nothing for a while.</summary>
    public const float Near = 30, Far = 600;

    const int Pigs = 70;
    const float Health = 1e7f;
    const float Street = 34, Gap = 0.5f, ArrowsFly = 6;

    static readonly string[] s_trades = [DataStrings.Units.woodcutter, DataStrings.Units.Archer];

    /// <param name="characters">Half of them are pigs, the others are enemies.</param>
    public static void Gather(Scene level, float enemiesFrom, int characters = Characters)
    {
        var pigs = characters * Pigs / Characters;
        // The waves would add more enemies.
        level.Find<WaveMaster>()!.Enabled = false;
        // Falling acorns would add more objects.
        foreach (var oak in level.FindAll<WildAcornTree>()) oak.Enabled = false;
        var (units, pool) = (level.Find<UnitsGlobalManager>()!, level.Find<ObjectPool>()!);
        for (var i = level.FindAll<UnitObject>().Count(static unit => unit is not RecruitPig); i < pigs; i++)
            units.spawner.CreateAndSpawnUnit(s_trades[i % s_trades.Length], Street * ((float)i / pigs - 0.5f));
        // Spider mothers would add more enemies.
        string[] kinds = [.. Templates.Enemies.Keys.Where(static kind => kind != "spider_mother")];
        for (var i = 0; i < characters - pigs - 1; i++)
        {
            var enemy = pool.GetPooledObject(kinds[i % kinds.Length])!;
            enemy.Position = new((i % 2 == 0 ? -1 : 1) * (enemiesFrom + i * Gap), Landscape.Ground, 0);
        }
        for (var i = 0; i < Arrows; i++) Shoot(level, Street * ((float)i / Arrows - 0.5f));
        Protect(level);
    }

    /// <summary>Gives all present characters and buildings so much health that they survive.</summary>
    public static void Protect(Scene level)
    {
        foreach (var entity in level.FindAll<BaseEntity>())
            if (entity is not Building building) entity.InitHealth(Health, Health);
            else if (building.integrity.health > 0) building.integrity.Init(Health, Health, repairDuration: 1);
    }

    /// <summary>Shoots an arrow above all characters, so slowly that it stays in view.</summary>
    static void Shoot(Scene level, float x)
    {
        var arrow = level.Create(Templates.Arrow).Require<Projectile>();
        arrow.InitializeGroundValue(Landscape.Ground);
        arrow.Launch(new(x, Landscape.Ground + ArrowsFly, 0), Quaternion.Identity, speed: 0.1f);
        arrow.RB.UseGravity = false;
    }
}
