namespace Fenholt.Practice;

/// <summary>Lets every canvas of a scene find its manager.</summary>
public sealed class CanvasesManagerInstaller(CanvasesManager manager) : Installer<CanvasesManager>(manager);

public sealed class GameOptionsInstaller(GameOptionsContext context) : Installer<GameOptionsContext>(context);
