/*
 * Each installer registers objects that it is given for injection: two pass a single one to their
 * generic base, and the third binds a dialogue box and a story teller, both eagerly.
 */
namespace Fenholt.Story;

public sealed class TutorialManagerInstaller(GameSceneTutorlalManager tutorialManager) : Installer<GameSceneTutorlalManager>(tutorialManager);

public sealed class TutorialShowInstaller(TutorialVideoController tutorialVideoController)
    : Installer<TutorialVideoController>(tutorialVideoController, isEager: true);

public sealed class MajorDialogueBoxInstaller : Installer
{
    public required MajorDialogueBox majorDialogueBox;
    public required StoryTeller storyTeller;

    public override void InstallBindings()
    {
        Bindings.Bind(majorDialogueBox).Eagerly();
        Bindings.Bind(storyTeller).Eagerly();
    }
}
