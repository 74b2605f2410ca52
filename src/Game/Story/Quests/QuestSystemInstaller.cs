namespace Fenholt.Story;

public sealed class QuestSystemInstaller : Installer
{
    public required QuestSystem questSystem;

    public override void InstallBindings() => Bindings.Bind(questSystem).Eagerly();
}
