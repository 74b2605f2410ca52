namespace Fenholt.Scenes;

/// <summary>Stands before the map when the program was ended in the midst of an evening: its talent and perks are still the player's to choose.</summary>
sealed class LeftEvening : Component
{
    public required WinWindows windows;

    public static bool IsDue(World world) => world.Container.TryResolve<UserDataAccessService>()?.progress.CurrentTry?.evening_steps > 0;

    public static SceneObject[] Build()
    {
        var toMap = new ReturnToMetaModule();
        var windows = OutcomeWindows.Win(toMap);
        return [windows.Object, new("Evening") { Components = { new GameEventBusInstaller(), toMap, new LeftEvening { windows = windows } } }];
    }

    protected override void OnFirstRun() => windows.GoOn();
}
