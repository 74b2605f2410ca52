namespace Fenholt.Story;

/// <summary>The rest of the first evening's lessons, for whoever ended the program before he had them. Each begins with its window.</summary>
public sealed class EveningTutorialManager : TutorialManager
{
    protected override bool IsDue() => HasLessons && !Saves.CheckIfComplete(0);

    protected override void OnCreated()
    {
        if (isActive) base.OnCreated();
    }

    protected override void OnFirstRun() { }
}
