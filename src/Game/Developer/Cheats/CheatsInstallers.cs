namespace Fenholt.Developer;

/// <summary>Collects the rows of all cheats and marked methods on its object and below, in order.</summary>
public sealed class CheatsInstaller : Installer
{
    public override void InstallBindings()
    {
        foreach (var component in Object.GetAllBelow<Component>())
        {
            if (component is CheatWithView cheat) Bindings.Bind(cheat.CheatView);
            foreach (var row in ButtonMethodAttribute.RowsOf(component)) Bindings.Bind(row);
        }
    }
}

public sealed class CheatSpawnPointProviderInstaller(CheatSpawnPointProvider spawnPointProvider) : Installer<CheatSpawnPointProvider>(spawnPointProvider);
