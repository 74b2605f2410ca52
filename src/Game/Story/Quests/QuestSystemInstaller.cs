using Fenholt.Quests;

namespace Fenholt.Installers;

public sealed class QuestSystemInstaller : Installer
{
    public required QuestSystem questSystem;

    public override void InstallBindings() => Bindings.Bind(questSystem).Eagerly();
}
