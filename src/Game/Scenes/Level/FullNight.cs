namespace Fenholt.Scenes;

/// <summary>As many characters and arrows as a level will ever hold: what a frame of it costs is measured here.</summary>
public static class FullNight
{
    public const int Characters = 150, Arrows = 60;

    /// <summary>Where the enemies stand at the walls, and where they see nobody on their way for a while.</summary>
    public const float Near = 30, Far = 600;

    const int Pigs = 70;
    const float Health = 1e7f;
    const float Street = 34, Gap = 0.5f, ArrowsFly = 6;

    static readonly string[] s_trades = [DataStrings.Units.woodcutter, DataStrings.Units.Archer];

    /// <param name="characters">Half of them pigs, the others after them.</param>
    public static void Gather(Scene level, float enemiesFrom, int characters = Characters)
    {
        var pigs = characters * Pigs / Characters;
        // The night's own waves would come on top.
        level.Find<WaveMaster>()!.Enabled = false;
        // So would the acorns that fall.
        foreach (var oak in level.FindAll<WildAcornTree>()) oak.Enabled = false;
        var (units, pool) = (level.Find<UnitsGlobalManager>()!, level.Find<ObjectPool>()!);
        for (var i = level.FindAll<UnitObject>().Count(static unit => unit is not RecruitPig); i < pigs; i++)
            units.spawner.CreateAndSpawnUnit(s_trades[i % s_trades.Length], Street * ((float)i / pigs - 0.5f));
        // A brood would come on top.
        string[] kinds = [.. Templates.Enemies.Keys.Where(static kind => kind != "spider_mother")];
        for (var i = 0; i < characters - pigs - 1; i++)
        {
            var enemy = pool.GetPooledObject(kinds[i % kinds.Length])!;
            enemy.Position = new((i % 2 == 0 ? -1 : 1) * (enemiesFrom + i * Gap), Landscape.Ground, 0);
        }
        for (var i = 0; i < Arrows; i++) Shoot(level, Street * ((float)i / Arrows - 0.5f));
        Protect(level);
    }

    /// <summary>Lets nobody fall who is there now.</summary>
    public static void Protect(Scene level)
    {
        foreach (var somebody in level.FindAll<BaseEntity>())
            if (somebody is not Building building) somebody.InitHealth(Health, Health);
            else if (building.integrity.health > 0) building.integrity.Init(Health, Health, repairDuration: 1);
    }

    /// <summary>Over everybody's heads, and so slowly that it stays in sight.</summary>
    static void Shoot(Scene level, float x)
    {
        var arrow = level.Create(Templates.Arrow).Require<Projectile>();
        arrow.InitializeGroundValue(Landscape.Ground);
        arrow.Launch(new(x, Landscape.Ground + ArrowsFly, 0), Quaternion.Identity, speed: 0.1f);
        arrow.RB.UseGravity = false;
    }
}
