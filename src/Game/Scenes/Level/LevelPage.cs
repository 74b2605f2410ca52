namespace Fenholt.Scenes;

/// <summary>Opens a whole level, or the map, on any day and without a start-up, to look at what happens there.</summary>
static class LevelPage
{
    const float UntilItStands = 0.3f;

    /// <param name="day">Counted from 0; whoever starts the game may choose another one.</param>
    /// <param name="begin">As soon as everything is in its place.</param>
    /// <param name="prepareLessons">None: the player has had those of the day.</param>
    /// <param name="prepare">Changes what was saved, before the level is built from it.</param>
    public static SceneDefinition Build(
        string name, SceneDefinition level, int day, Action<Component> begin, Action<TutorialSaveManager, int>? prepareLessons = null,
        Action<UserDataAccessService>? prepare = null) => new(name, scene =>
    {
        var (user, fortune, settings) = (new PageUser(), new Fortune(), new SettingsWindow());
        SceneObject[] services =
        [
            user.Root,
            new("Day") { Components = { new ChosenDay { user = user, day = day, prepareLessons = prepareLessons, prepare = prepare } } },
            fortune.Root,
            settings.Root,
            AdvertWindow.Build(),
        ];
        foreach (var service in services) scene.Add(service);
        level.Build(scene);
        scene.Add(new SceneObject("Page") { Components = { new Opener { begin = begin, fortune = fortune, settings = settings } } });
    });

    /// <summary>Lessons and rules ask for the day before anything runs.</summary>
    sealed class ChosenDay : Installer
    {
        public required PageUser user;
        public required int day;
        public required Action<TutorialSaveManager, int>? prepareLessons;
        public required Action<UserDataAccessService>? prepare;

        public override void InstallBindings()
        {
            var today = user.Data.PrepareSetTry("map-1", "set-1");
            var day = World.Container.TryResolve<GameSetup>()?.Day ?? this.day;
            (today.day_num, today.skip_day) = (day, day == 0);
            prepare?.Invoke(user.Data);
            var lessons = new TutorialSaveManager(user.Data.preferences);
            if (prepareLessons is null) lessons.SaveCompleteStateByDay(day);
            else prepareLessons(lessons, day);
        }
    }

    sealed class Opener : Component
    {
        public required Action<Component> begin;
        public required Fortune fortune;
        public required SettingsWindow settings;

        protected override void OnFirstRun()
        {
            fortune.Interface.Initialize();
            settings.Settings.Initialize();
            Delay(UntilItStands, () => begin(this));
        }
    }
}
