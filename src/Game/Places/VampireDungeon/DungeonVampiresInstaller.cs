namespace Fenholt.Places;

/// <summary>Binds the vampires of a crypt, so that other components can have all of them injected.</summary>
public sealed class DungeonVampiresInstaller : Installer
{
    public required VampireDungeonContext context;

    public override void InstallBindings()
    {
        foreach (var vampire in context.Vampires) Bindings.Bind(vampire);
    }
}
