/*
 * Opens the usual level through LevelPage and then changes the running scene until it shows the
 * wanted moment. Night fills the saved town before the level reads it, then sets the clock to the
 * evening, lets Gather place both sides at the right wall and starts fires after three seconds.
 * Room goes through a door and then moves the hero to a spot inside. Objects are looked up by type
 * and must exist, so a page fails when the level loses one of them.
 */
namespace Fenholt.Scenes;

/// <summary>Test pages for moments that pass quickly: the middle of a night, and the first view of underground rooms.</summary>
static class MomentPages
{
    /// <summary>
    /// Peaceful is a day counted from 0, so 4 is the fifth day. Evening is an hour, later than
    /// sunset at 17 and the hour of twilight.
    /// </summary>
    const int Peaceful = 4, Evening = 20;
    const float BehindWall = 2.2f, CrowdFrom = 2.5f, Gap = 1.1f, UntilFire = 3;

    static readonly string[] s_defenders =
    [
        DataStrings.Units.Archer, DataStrings.Units.Flamethrower, DataStrings.Units.woodcutter,
        DataStrings.Units.Monk, DataStrings.Units.Archer, DataStrings.Units.woodcutter,
    ];

    /// <summary>
    /// The functions passed to Room run only after the page has begun, so they search a finished
    /// scene and not an empty one.
    /// </summary>
    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        Night(4, town: 2), Night(7, town: 2), Night(8, town: 2), Night(10, town: 3),
        Room("room-pit", static scene => scene.Find<HoleDungeonController>()!._room, static scene => scene.Find<HoleDungeonController>()!.playerSpot),
        Room("room-den", static scene => scene.Find<SpiderDungeon>()!._enterRoom, static scene => scene.Find<BrokenBridgeState>()!),
        Room("room-crypt", static scene => OpenCrypt(scene).Door.leadRoom!, static scene => OpenCrypt(scene).Door.leadRoom!.Door),
    ];

    /// <param name="day">Counted from 1, as in the game.</param>
    static SceneDefinition Night(int day, int town) => LevelPage.Build($"night-{day}", LevelScene.Scene, day - 1, static page =>
    {
        var scene = page.Object.Scene!;
        var cycle = scene.Find<DayNightCycle>()!;
        // Only the hour changes; the day and the minutes stay as the level set them.
        cycle.dayTime = cycle.dayTime with { H = Evening };
        // Needs a standing wall on the right, which comes from the town that prepare fills in.
        var wall = scene.Find<GameManager>()!.structures.rightSide.furthestActiveBarricade!;
        Gather(scene, wall.Position.X);
        page.Delay(UntilFire, () => SetOnFire(scene));
    }, prepare: data => TownPage.Fill(data, new Town(), town));

    /// <summary>Creates all enemies of the night at once, and some defenders at the wall.</summary>
    static void Gather(Scene scene, float wall)
    {
        var (units, pool) = (scene.Find<UnitsGlobalManager>()!, scene.Find<ObjectPool>()!);
        var line = scene.FindAll<DefenceLine>().First(static line => line.defenceLineID == "line-right");
        // Defenders appear 6 units inside the wall. A trade for which the spawner returns null is
        // left out.
        foreach (var trade in s_defenders)
            if (units.spawner.CreateAndSpawnUnit(trade, wall - 6) is { } unit)
                line.stacking!.TryAddToBack(unit, StackingPosition.Back, doSort: true);
        // The place grows before each use and runs on across kinds, so enemies stand in one row.
        // With the wall at 30 it starts at 32.5, and the first two stand at 33.6 and 34.7. Whole
        // division gives count / 2 + 1 of each entry: 2 for a count of 3, and 1 for a count of 1.
        var place = wall + CrowdFrom;
        foreach (var kind in scene.Find<WaveList>()!.Waves.SelectMany(static wave => wave.enemyList))
            for (var i = 0; i < kind.count / 2 + 1; i++)
            {
                var enemy = pool.GetPooledObject(kind.id)!;
                enemy.Object.SetActive(true);
                enemy.Position = new(place += Gap, Landscape.Ground, 0);
            }
        var hero = scene.Find<Player>()!;
        hero.movement.Position = hero.Position with { X = wall - BehindWall };
        hero.movement.RotateRight();
    }

    static Room OpenCrypt(Scene scene)
    {
        var crypt = scene.Find<Crypt>()!;
        // The crypt's page calls this more than once, so it breaks the crypt open only while the
        // door is inactive.
        if (crypt.door is { Object.Active: false }) crypt.Break();
        return crypt.door!;
    }

    static void SetOnFire(Scene scene)
    {
        // Lowest X first: in the row made by Gather, that is the end next to the wall. Take
        // accepts fewer than five.
        foreach (var enemy in scene.FindAll<Enemy>().OrderBy(static enemy => enemy.Position.X).Take(5)) enemy.Burn(Templates.Burn);
    }

    static SceneDefinition Room(string name, Func<Scene, Room> room, Func<Scene, Component> place) => LevelPage.Build(name, LevelScene.Scene, Peaceful, page =>
    {
        var scene = page.Object.Scene!;
        var hero = scene.Find<Player>()!.movement;
        // Goes from the wanted room back to the one its door leads to, and uses the door there, so
        // the hero enters from outside.
        room(scene).Door.leadRoom!.Door.DoorEnter();
        // The spot is looked up after the wait, and only X changes, so the hero keeps the height
        // he has by then.
        page.Delay(1, () => hero.Position = hero.Position with { X = place(scene).Position.X });
    });
}
