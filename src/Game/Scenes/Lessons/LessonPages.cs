/*
 * Defines pages that jump straight to one lesson or clip. Level, Map and Clip wrap LevelPage.Build
 * with a scene, a day and an action that runs on the opened page. That action finds the lesson,
 * even if it is inactive, and either makes it the current state through Enter or runs its own
 * steps to bring about the right moment.
 */
namespace Fenholt.Scenes;

/// <summary>Test pages that open single lessons, in the level and on the map.</summary>
public static class LessonPages
{
    /// <summary>
    /// The lessons use days 0 to 3, so on this day none of them competes with a clip.
    /// </summary>
    const int DayWithoutLessons = 4;

    /// <summary>
    /// An action given here replaces Enter. Entries that need the lesson to be current as well call
    /// Enter themselves.
    /// </summary>
    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        Level<TutorialInitState>("lesson-welcome", day: 0),
        Level<TutorialJoystickState>("lesson-walk", day: 0),
        Level<AttackTutorialState>("lesson-attack", day: 0, static lesson => lesson.Active()),
        Level<ResourcesTutorialState>("lesson-rewards", day: 0, static lesson => Win(lesson)),
        Level<TempSkillsTutorialState>("lesson-talents", day: 0, static lesson => Win(lesson, static win => win.OpenTempTalentRoulette())),
        Level<PerksTutorialState>("lesson-perks", day: 0, static lesson => Win(lesson, static win =>
        {
            // Runs once the prize window is shown, which has to make way for the perks.
            win.defaultWinWindow.Close();
            win.OpenPerkRoulette();
        })),
        Level<TutorialWoodCutterState>("lesson-woodcutter", day: 1),
        Level<TutorialLeftBarricadeRepairState>("lesson-mending", day: 1, heroAt: -22),
        Level<SkipNightTutorialState>("lesson-hourglass", day: 1),
        Level<TutorialRightBarricadeRepairState>("lesson-other-wall", day: 2, heroAt: 22),
        Level<SettlementExpansionState>("lesson-growing", day: 3),
        Level<SettlementExpansionState>("lesson-scaffold", day: 3, static lesson => lesson.barricade.StartUpgrade(), heroAt: 30),
        Level<BuildArcherWorkshopState>("lesson-archery", day: 3),
        Level<BuildArcherWorkshopState>("lesson-bows", day: 3, static lesson =>
        {
            // The lesson becomes current first, so that it is already active when the workshop is
            // started and finished.
            Enter(lesson);
            lesson.archerWorkshop.StartUpgrade();
            lesson.archerWorkshop.upgradesModule.FinishBuilding();
        }, heroAt: 15),
        Map<MetaTutorialInitState>("lesson-road", day: 1),
        Map<MetaTutorialInitState>("lesson-moon", day: 1, static lesson => lesson.OnNextButtonClicked()),
        Map<MetaTutorialInitState>("lesson-hero", day: 1, static lesson =>
        {
            // Counts 3, 2, 1 and so turns three pages, to reach the part about the hero.
            for (var pages = 3; pages > 0; pages--) lesson.OnNextButtonClicked();
        }),
        Map<TutorialMapArmyButtonsState>("lesson-army", day: 2),
        Map<TutorialBuyArmyState>(
            "lesson-hiring",
            day: 2,
            static lesson => lesson.bottomPanel.Require<TutorialMapArmyButtonsState>().armyButton.onClick.Invoke()),
        Map<TutorialBuyArmyState>("lesson-paying", day: 2, static lesson =>
        {
            lesson.bottomPanel.Require<TutorialMapArmyButtonsState>().armyButton.onClick.Invoke();
            // Half a second after the click that opens the army, not in the same step.
            lesson.Delay(0.5f, lesson.buyButton.onClick.Invoke);
        }),
        Clip("running", LessonClips.Running), Clip("calling", LessonClips.Calling), Clip("walls", LessonClips.ToTheWall), Clip("tower", LessonClips.UpTheTower),
        Clip("building", LessonClips.Building), Clip("grenade", LessonClips.Grenade), Clip("temple", LessonClips.Temple),
        Clip("laboratory", LessonClips.Goods("buildings/laboratory-1", InventoryItems.Grenade.image)),
        Clip("archer", LessonClips.Trade("buildings/archery-1", "figures/archer")),
    ];

    /// <summary>
    /// Opens the level on the given day, begins the lesson and then places the hero. Without heroAt
    /// he is moved to x = 0.
    /// </summary>
    static SceneDefinition Level<T>(string name, int day, Action<T>? begin = null, float heroAt = 0) where T : TutorialState =>
        LevelPage.Build(name, LevelScene.Scene, day, page =>
    {
        (begin ?? Enter)(page.Object.Scene!.Find<T>(includeInactive: true)!);
        // Only X changes; the other coordinates keep their values.
        var movement = page.Object.Scene!.Find<Player>()!.movement;
        movement.Position = movement.Position with { X = heroAt };
    }, static (lessons, day) => lessons.ClearStateByDay(day));

    /// <summary>
    /// Like Level, but on the map, with the map's own clearing of lesson states and no hero to
    /// place.
    /// </summary>
    static SceneDefinition Map<T>(string name, int day, Action<T>? begin = null) where T : TutorialState =>
        LevelPage.Build(
            name,
            MetaScene.Scene,
            day,
            page => (begin ?? Enter)(page.Object.Scene!.Find<T>(includeInactive: true)!),
            static (lessons, day) => lessons.ClearMetaStateByDay(day));

    /// <summary>
    /// The short name gives both the page and the text: "tower" becomes "lesson-clip-tower" and
    /// "lesson.clip-of-tower".
    /// </summary>
    static SceneDefinition Clip(string about, Template clip) => LevelPage.Build($"lesson-clip-{about}", LevelScene.Scene, DayWithoutLessons,
        page => page.Object.Scene!.Find<TutorialVideoController>()!.ShowTutorial(new(about, new(Phrase.Of($"lesson.clip-of-{about}")), clip)));

    static void Enter(TutorialState lesson) => lesson.Object.Scene!.Find<TutorialManager>()!.SetNewState(lesson);

    /// <summary>
    /// Wins the night by posting the event that all enemies are beaten, so the windows open through
    /// the game's own rules.
    /// </summary>
    static void Win(Component page, Action<WinWindows>? then = null)
    {
        var windows = page.Object.Scene!.Find<WinWindows>(includeInactive: true)!;
        // Subscribed before the event is posted, so that the opening is not missed. The handler
        // stays and runs each time the window is shown.
        windows.defaultWinWindow.WindowShown += () => then?.Invoke(windows);
        page.Object.Scene!.Container.Resolve<GameEventBus>().PostEvent(new WinRulePassedEvent(WinType.EnemiesEnded, page.World.Clock.GetLocalNow().DateTime));
    }
}
