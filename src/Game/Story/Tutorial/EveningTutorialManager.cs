namespace Fenholt.Story;

/// <summary>Repeats the rest of the first evening's lessons if the program was ended before. Each starts with its window.</summary>
public sealed class EveningTutorialManager : TutorialManager
{
    // The save already contains the second day, which was won before only in a later set.
    protected override bool IsDue() => HasLessons && !Saves.CheckIfComplete(0, IsWon);

    protected override void OnCreated()
    {
        if (isActive) base.OnCreated();
    }

    protected override void OnFirstRun() { }
}
