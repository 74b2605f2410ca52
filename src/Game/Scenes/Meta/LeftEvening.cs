namespace Fenholt.Scenes;

/// <summary>Opens the last window of an evening again if the program was closed before the evening was over.</summary>
sealed class LeftEvening : Component
{
    /// <summary>At the end of the first day, the save already contains the second one.</summary>
    const int SecondDay = 1;

    public required WinWindows windows;

    public static bool IsDue(World world) =>
        world.Container.TryResolve<UserDataAccessService>()?.progress.CurrentTry is { evening_steps: > 0 } or { won_day.number: > 0 };

    public static SceneObject[] Build()
    {
        var toMap = new ReturnToMetaModule();
        var windows = OutcomeWindows.Win(toMap);
        return
        [
            windows.Object,
            new("Evening") { Components = { new GameEventBusInstaller(), toMap, new LeftEvening { windows = windows } } },
            Lessons(windows),
        ];
    }

    protected override void OnFirstRun() => windows.GoOn();

    static SceneObject Lessons(WinWindows windows)
    {
        var frame = new LessonFrame();
        var lessons = PrizeLessons.Build(windows);
        var about = new SceneObject("First evening") { Components = { lessons } };
        var manager = new EveningTutorialManager
        {
            UIElements = frame.Elements, pageSound = Sounds.Card, states = [new() { dayID = SecondDay, States = lessons, m_Object = about }],
        };
        return new("Tutorial") { Components = { manager }, Children = { frame.Screen, about } };
    }
}
