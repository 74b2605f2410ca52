namespace Fenholt.Story;

public sealed class TutorialManagerInstaller : Installer
{
    public required GameSceneTutorlalManager _tutorialManager;

    public override void InstallBindings() => Bindings.Bind(_tutorialManager);
}

public sealed class TutorialShowInstaller : Installer
{
    public required TutorialVideoController tutorialVideoController;

    public override void InstallBindings() => Bindings.Bind(tutorialVideoController).Eagerly();
}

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
