namespace Fenholt.Places;

/// <summary>Binds those who sleep in a crypt, for whoever speaks of them all.</summary>
public sealed class DungeonVampiresInstaller : Installer
{
    public required VampireDungeonContext context;

    public override void InstallBindings()
    {
        foreach (var vampire in context.Vampires) Bindings.Bind(vampire);
    }
}
