namespace Fenholt.Level;

public sealed class GlobalInitSysInstaller : Installer
{
    public required GlobalInitSystems initSystems;

    public override void InstallBindings() => Bindings.Bind(initSystems);
}

public sealed class GameEventBusInstaller : Installer
{
    readonly GameEventBus _bus = new();

    public override void InstallBindings() => Bindings.Bind(_bus);
}

public sealed class DayCycleInstaller : Installer
{
    public required DayNightCycle dayCycle;

    public override void InstallBindings() => Bindings.Bind(dayCycle).Eagerly();
}

public sealed class DayMemoryInstaller : Installer
{
    public required DayMemory memory;

    public override void InstallBindings() => Bindings.Bind(memory).Eagerly();
}

public sealed class GameManagerInstaller : Installer
{
    public required GameManager gameManager;

    public override void InstallBindings() => Bindings.Bind(gameManager).Eagerly();
}

public sealed class GlobalPoolInstaller : Installer
{
    public required ObjectPool objectPool;

    public override void InstallBindings() => Bindings.Bind(objectPool).Eagerly();
}

public sealed class UpgradeInstaller : Installer
{
    public required UpgradesManager upgradesManager;

    public override void InstallBindings() => Bindings.Bind(upgradesManager).Eagerly();
}

public sealed class GravesSpawnerInstaller : Installer
{
    public required GravesSpawner gravesSpawner;

    public override void InstallBindings() => Bindings.Bind(gravesSpawner);
}

public sealed class ObstaclesContainerInstaller : Installer
{
    readonly ObstaclesContainer _obstacles = new();

    public override void InstallBindings() => Bindings.Bind(_obstacles);
}

public sealed class AlertsQueueInstaller : Installer
{
    public required AlertsQueueHolder alertsQueue;

    public override void InstallBindings() => Bindings.Bind(alertsQueue).Eagerly();
}

public sealed class CanvasGroupInstaller : Installer
{
    public required CanvasGroup canvasGroup;

    public override void InstallBindings() => Bindings.Bind(canvasGroup);
}

/// <summary>Binds the camera over whose picture the interface lies.</summary>
public sealed class CameraUIInstaller : Installer
{
    public required Camera cameraUI;

    public override void InstallBindings() => Bindings.Bind(cameraUI);
}

public sealed class CameraLensInstaller : Installer
{
    public required ChangeLens changeLens;

    public override void InstallBindings() => Bindings.Bind(changeLens).Eagerly();
}

/// <summary>Binds the room below whose container it stands.</summary>
public sealed class RoomInstaller : Installer
{
    public required Room room;

    public override void InstallBindings() => Bindings.Bind(room);
}
