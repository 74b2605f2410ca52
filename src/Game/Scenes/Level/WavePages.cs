/*
 * Builds six pages, wave-0 to wave-5, each of which runs the level scene with a filled town and
 * then calls Show. Show takes one wave from the scene's WaveList, empties the list, sets the hour
 * to evening and lines up the wave's enemies outside the wall that they attack, with the hero just
 * behind it. If the day has too few waves, a text appears instead.
 */
namespace Fenholt.Scenes;

/// <summary>
/// Test pages that show a whole wave at once, in front of the wall that it attacks. `./play --scene wave-2 --day 5` shows "wave-2" of the fifth
/// day in content/data/balance/days.json.
/// </summary>
static class WavePages
{
    const int Most = 6, Evening = 20;
    const float BehindWall = 2.2f, BeforeWall = 3, Gap = 1.1f;

    public static IReadOnlyList<SceneDefinition> All { get; } = [.. Enumerable.Range(0, Most).Select(static number => LevelPage.Build(
        $"wave-{number}", LevelScene.Scene, FirstDayWith(number), page => Show(page.Object.Scene!, number),
        prepare: static data => TownPage.Fill(data, new Town(), level: 1)))];

    static int FirstDayWith(int number) => number switch { < 2 => 0, < 4 => 1, _ => 5 };

    static void Show(Scene scene, int number)
    {
        var (waves, cycle, town) = (scene.Find<WaveList>()!.Waves, scene.Find<DayNightCycle>()!, scene.Find<GameManager>()!.structures);
        if (number >= waves.Count)
        {
            var words = $"Day {cycle.dayTime.D + 1} has no \"wave-{number}\", only {waves.Count} waves from \"wave-0\" on.\nChoose another day: --day 6";
            scene.Add(Widgets.Screen("Words", ScreenOrder.Program, Widgets.Caption(new UIRect { Size = new(1400, 160) }, words, Look.Title)));
            return;
        }
        // Must be taken before Clear, which empties this same list.
        var wave = waves[number];
        // Keeps other waves away.
        waves.Clear();
        cycle.dayTime = cycle.dayTime with { H = Evening };
        var side = wave.direction == WaveDirection.Left ? -1 : 1;
        var wall = (side < 0 ? town.leftSide : town.rightSide).furthestActiveBarricade!.Position.X;
        // With a right wall at 20, side is 1: the enemies stand at 23, 24.1, 25.2 and so on, and
        // the hero at 17.8. The place runs on from one kind to the next, so the groups do not
        // overlap.
        var (pool, place) = (scene.Find<ObjectPool>()!, wall + side * BeforeWall);
        foreach (var kind in wave.enemyList)
            for (var i = 0; i < kind.count; i++, place += side * Gap)
                pool.GetPooledObject(kind.id)!.Position = new(place, Landscape.Ground, 0);
        var hero = scene.Find<Player>()!.movement;
        hero.Position = hero.Position with { X = wall - side * BehindWall };
        if (side < 0) hero.RotateLeft();
        else hero.RotateRight();
    }
}
