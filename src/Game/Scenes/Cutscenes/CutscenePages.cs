/*
 * Opens the level at the moment just before each cutscene, so that it can be seen without playing
 * up to it. Each entry of All gives LevelPage.Build a day and a callback that looks up objects in
 * the running scene and changes position, time or progress. The cutscenes then start through the
 * level's own triggers. The two pages for the last day also fill a town first.
 */
namespace Fenholt.Scenes;

/// <summary>Test pages for the cutscenes of the level.</summary>
public static class CutscenePages
{
    const int DayWithoutLessons = 4, LastDay = SetData.DayCount - 1, Dusk = 17, Evening = 21, Pigs = 12;
    const float UntilRed = 5;

    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        LevelPage.Build("scene-nest", LevelScene.Scene, DayWithoutLessons, static page =>
        {
            var hero = page.Object.Scene!.Find<Player>()!.movement;
            // The same place as the trigger line in NestView, which stands SeenFrom to the left of
            // the first cocoons.
            hero.Position = hero.Position with { X = WildsValues.Cocoons[0] - NestViewValues.SeenFrom };
        }),
        LevelPage.Build("scene-crypt", LevelScene.Scene, DayWithoutLessons, static page =>
        {
            var scene = page.Object.Scene!;
            var (hero, sign) = (scene.Find<Player>()!.movement, scene.Find<VampireWakeUpTriggerZone>()!);
            scene.Find<Crypt>()!.Break();
            scene.Find<Crypt>()!.door!.Door.DoorEnter();
            // The hero goes through the door first and is moved to the sign a second later.
            page.Delay(1, () => hero.Position = hero.Position with { X = sign.Position.X });
        }),
        LevelPage.Build("scene-red-moon", LevelScene.Scene, LastDay, static page =>
        {
            var day = page.Object.Scene!.Find<DayNightCycle>()!;
            day.dayTime = day.dayTime with { H = Dusk, M = 59 };
        }, prepare: static data => TownPage.Fill(data, new Town(), level: 2)),
        LevelPage.Build("scene-ten-nights", LevelScene.Scene, LastDay, static page =>
        {
            var scene = page.Object.Scene!;
            var (day, pigs) = (scene.Find<DayNightCycle>()!, scene.Find<UnitsGlobalManager>()!.spawner);
            day.dayTime = day.dayTime with { H = Evening };
            // Places the pigs two apart, from -12 to 10, and starts again with the first trade
            // when the trades run out.
            for (var i = 0; i < Pigs; i++) pigs.CreateAndSpawnUnit(Trades.All[i % Trades.All.Length].Id, i * 2 - Pigs);
            page.Delay(UntilRed, scene.Find<LevelProgressStateHandler>()!.invokeWin);
        }, prepare: static data => TownPage.Fill(data, new Town(), level: 3)),
    ];
}
