/*
 * Registers the manager that it is given, so that others can have it injected.
 */
using Fenholt.Story;

namespace Fenholt.Installers;

public sealed class TutorialManagerInstaller : Installer
{
    public required GameSceneTutorlalManager _tutorialManager;

    public override void InstallBindings() => Bindings.Bind(_tutorialManager);
}
