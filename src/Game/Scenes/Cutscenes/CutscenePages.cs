namespace Fenholt.Scenes;

/// <summary>Pages to look at the scripted scenes of the level.</summary>
public static class CutscenePages
{
    const int DayWithoutLessons = 4, LastDay = 9;
    const float UntilRed = 5;

    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        LevelPage.Build("scene-nest", LevelScene.Scene, DayWithoutLessons, static page =>
        {
            var hero = page.Object.Scene!.Find<Player>()!.movement;
            hero.Position = hero.Position with { X = WildsValues.Cocoons[0] - NestViewValues.SeenFrom };
        }),
        LevelPage.Build("scene-crypt", LevelScene.Scene, DayWithoutLessons, static page =>
        {
            var scene = page.Object.Scene!;
            var (hero, sign) = (scene.Find<Player>()!.movement, scene.Find<VampireWakeUpTriggerZone>()!);
            scene.Find<Crypt>()!.Break();
            scene.Find<Crypt>()!.door!.Door.DoorEnter();
            page.Delay(1, () => hero.Position = hero.Position with { X = sign.Position.X });
        }),
        LevelPage.Build("scene-ten-nights", LevelScene.Scene, LastDay, static page =>
            page.Delay(UntilRed, page.Object.Scene!.Find<LevelProgressStateHandler>()!.invokeWin)),
    ];
}
