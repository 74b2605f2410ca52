namespace Fenholt.Practice;

/// <summary>Provides the manager to all canvases of a scene.</summary>
public sealed class CanvasesManagerInstaller(CanvasesManager manager) : Installer<CanvasesManager>(manager);

public sealed class GameOptionsInstaller(GameOptionsContext context) : Installer<GameOptionsContext>(context);
