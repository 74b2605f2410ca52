namespace Fenholt.Scenes;

/// <summary>Opens a level or the map on any day for a test page, without the game's start-up.</summary>
static class LevelPage
{
    const float UntilItStands = 0.3f;

    /// <param name="day">Counted from 0. An option of the command line can replace it.</param>
    /// <param name="begin">Called when the scene has been created.</param>
    /// <param name="prepareLessons">Null: the player has already finished the lessons of the day.</param>
    /// <param name="prepare">Changes the saved data before the level reads it.</param>
    public static SceneDefinition Build(
        string name, SceneDefinition level, int day, Action<Component> begin, Action<TutorialSaveManager, int>? prepareLessons = null,
        Action<UserDataAccessService>? prepare = null) => new(name, scene =>
    {
        var (user, counters, settings) = (new PageUser(), new ResourceCounters(), new SettingsWindow());
        SceneObject[] services =
        [
            user.Root,
            new("Day") { Components = { new ChosenDay { user = user, day = day, prepareLessons = prepareLessons, prepare = prepare } } },
            counters.Root,
            settings.Root,
            AdvertWindow.Build(),
        ];
        foreach (var service in services) scene.Add(service);
        level.Build(scene);
        scene.Add(new SceneObject("Page") { Components = { new Opener { begin = begin, counters = counters, settings = settings } } });
    });

    /// <summary>Sets the day early, because lessons and rules read it before any component runs.</summary>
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
        public required ResourceCounters counters;
        public required SettingsWindow settings;

        protected override void OnFirstRun()
        {
            counters.Interface.Initialize();
            settings.Settings.Initialize();
            Delay(UntilItStands, () => begin(this));
        }
    }
}
