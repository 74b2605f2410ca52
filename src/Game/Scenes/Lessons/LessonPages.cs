namespace Fenholt.Scenes;

/// <summary>Pages to look at the lessons without playing until they come: over the whole level, and over the map.</summary>
public static class LessonPages
{
    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        Level<TutorialInitState>("lesson-welcome", day: 0),
        Level<TutorialJoystickState>("lesson-walk", day: 0),
        Level<AttackTutorialState>("lesson-attack", day: 0, static lesson => lesson.Active()),
        Level<ResourcesTutorialState>("lesson-rewards", day: 0, static lesson => Win(lesson)),
        Level<TempSkillsTutorialState>("lesson-talents", day: 0, static lesson => Win(lesson).OpenTempTalentRoulette()),
        Level<PerksTutorialState>("lesson-perks", day: 0, static lesson => Win(lesson).OpenPerkRoulette()),
        Level<TutorialWoodCutterState>("lesson-woodcutter", day: 1),
        Level<TutorialLeftBarricadeRepairState>("lesson-mending", day: 1, heroAt: -22),
        Level<SkipNightTutorialState>("lesson-hourglass", day: 1),
        Level<TutorialRightBarricadeRepairState>("lesson-other-wall", day: 2, heroAt: 22),
        Level<SettlementExpansionState>("lesson-growing", day: 3),
        Level<SettlementExpansionState>("lesson-scaffold", day: 3, static lesson => lesson.barricade.StartUpgrade(), heroAt: 45),
        Level<BuildArcherWorkshopState>("lesson-archery", day: 3),
        Level<BuildArcherWorkshopState>("lesson-bows", day: 3, static lesson =>
        {
            Enter(lesson);
            lesson.archerWorkshop.StartUpgrade();
            lesson.archerWorkshop.upgradesModule.FinishBuilding();
        }, heroAt: 15),
        Map<MetaTutorialInitState>("lesson-road", day: 1),
        Map<MetaTutorialInitState>("lesson-moon", day: 1, static lesson => lesson.OnNextButtonClicked()),
        Map<TutorialMapArmyButtonsState>("lesson-army", day: 2),
        Map<TutorialBuyArmyState>("lesson-hiring", day: 2, static lesson => lesson.bottomPanel.Require<TutorialMapArmyButtonsState>().armyButton.onClick.Invoke()),
        Map<TutorialBuyArmyState>("lesson-paying", day: 2, static lesson =>
        {
            lesson.bottomPanel.Require<TutorialMapArmyButtonsState>().armyButton.onClick.Invoke();
            lesson.Delay(0.5f, lesson.buyButton.onClick.Invoke);
        }),
    ];

    static SceneDefinition Level<T>(string name, int day, Action<T>? begin = null, float heroAt = 0) where T : TutorialState =>
        Page<T>(name, day, lesson =>
        {
            (begin ?? Enter)(lesson);
            var movement = lesson.Object.Scene!.Find<Player>()!.movement;
            movement.Position = movement.Position with { X = heroAt };
        }, LevelScene.Scene.Build, static (lessons, day) => lessons.ClearStateByDay(day));

    static SceneDefinition Map<T>(string name, int day, Action<T>? begin = null) where T : TutorialState =>
        Page(name, day, begin ?? Enter, MetaScene.Scene.Build, static (lessons, day) => lessons.ClearMetaStateByDay(day));

    static SceneDefinition Page<T>(string name, int day, Action<T> begin, Action<Scene> build, Action<TutorialSaveManager, int> clear) where T : TutorialState => new(name, scene =>
    {
        var (user, fortune, settings) = (new PageUser(), new Fortune(), new SettingsWindow());
        SceneObject[] services = [user.Root, new("Day") { Components = { new DayOfLesson { user = user, day = day, clear = clear } } }, fortune.Root, settings.Root, AdvertWindow.Build()];
        foreach (var service in services) scene.Add(service);
        build(scene);
        scene.Add(new SceneObject("Page")
        {
            Components = { new LessonOpener { open = page => begin(page.Object.Scene!.Find<T>(includeInactive: true)!), fortune = fortune, settings = settings } },
        });
    });

    static void Enter(TutorialState lesson) => lesson.Object.Scene!.Find<TutorialManager>()!.SetNewState(lesson);

    static WinWindows Win(Component page)
    {
        page.Object.Scene!.Container.Resolve<GameEventBus>().PostEvent(new WinRulePassedEvent(WinType.EnemiesEnded, page.World.Clock.GetLocalNow().DateTime));
        return page.Object.Scene!.Find<WinWindows>(includeInactive: true)!;
    }

    /// <summary>The lessons ask for the day before anything runs.</summary>
    sealed class DayOfLesson : Installer
    {
        public required PageUser user;
        public required int day;
        public required Action<TutorialSaveManager, int> clear;

        public override void InstallBindings()
        {
            var today = user.Data.PrepareSetTry("map-1", "set-1");
            (today.day_num, today.skip_day) = (day, day == 0);
            clear(new(World.Container.Resolve<Preferences>()), day);
        }
    }

    sealed class LessonOpener : Component
    {
        public required Action<Component> open;
        public required Fortune fortune;
        public required SettingsWindow settings;

        protected override void OnFirstRun()
        {
            fortune.Interface.Initialize();
            settings.Settings.Initialize();
            Delay(0.3f, () => open(this));
        }
    }
}
