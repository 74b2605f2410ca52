namespace Fenholt.Practice;

/// <summary>Lets every canvas of a scene find its manager.</summary>
public sealed class CanvasesManagerInstaller : Installer
{
    public required CanvasesManager manager;

    public override void InstallBindings() => Bindings.Bind(manager);
}

public sealed class GameOptionsInstaller : Installer
{
    public required GameOptionsContext context;

    public override void InstallBindings() => Bindings.Bind(context);
}
