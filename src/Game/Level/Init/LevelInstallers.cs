/*
 * Makes the shared objects of a level available for injection, with one installer for each object.
 * Most installers receive an existing instance and pass it to the generic base class. The event
 * bus and the obstacles container are instead created by their installers and bound in
 * InstallBindings.
 */
namespace Fenholt.Level;

public sealed class GlobalInitSysInstaller(GlobalInitSystems initSystems) : Installer<GlobalInitSystems>(initSystems);

public sealed class GameEventBusInstaller : Installer
{
    /// <summary>
    /// Created once with the installer, because those who post and those who listen must share one
    /// bus to reach each other.
    /// </summary>
    readonly GameEventBus _bus = new();

    public override void InstallBindings() => Bindings.Bind(_bus);
}

public sealed class DayCycleInstaller(DayNightCycle dayCycle) : Installer<DayNightCycle>(dayCycle, isEager: true);

/// <summary>
/// LevelProgressStateHandler injects this memory as optional: without it, the nightfall save does
/// not wait for a calm moment.
/// </summary>
public sealed class DayMemoryInstaller(DayMemory memory) : Installer<DayMemory>(memory, isEager: true);

public sealed class GameManagerInstaller(GameManager gameManager) : Installer<GameManager>(gameManager, isEager: true);

public sealed class GlobalPoolInstaller(ObjectPool objectPool) : Installer<ObjectPool>(objectPool, isEager: true);

public sealed class UpgradeInstaller(UpgradesManager upgradesManager) : Installer<UpgradesManager>(upgradesManager, isEager: true);

public sealed class GravesSpawnerInstaller(GravesSpawner gravesSpawner) : Installer<GravesSpawner>(gravesSpawner);

public sealed class ObstaclesContainerInstaller : Installer
{
    readonly ObstaclesContainer _obstacles = new();

    public override void InstallBindings() => Bindings.Bind(_obstacles);
}

public sealed class AlertsQueueInstaller(AlertsQueueHolder alertsQueue) : Installer<AlertsQueueHolder>(alertsQueue, isEager: true);

public sealed class CanvasGroupInstaller(CanvasGroup canvasGroup) : Installer<CanvasGroup>(canvasGroup);

/// <summary>Binds the camera whose picture lies behind the interface.</summary>
public sealed class CameraUIInstaller(Camera cameraUI) : Installer<Camera>(cameraUI);

public sealed class CameraLensInstaller(ChangeLens changeLens) : Installer<ChangeLens>(changeLens, isEager: true);

/// <summary>Binds a room for the objects inside it.</summary>
public sealed class RoomInstaller(Room room) : Installer<Room>(room);
