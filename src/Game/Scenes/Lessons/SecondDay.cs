using static Fenholt.Scenes.LessonsValues;

namespace Fenholt.Scenes;

/// <summary>Repeats the lesson about walls on the other side, with less text.</summary>
static class SecondDay
{
    public static TutorialInitializeByDay Build(LessonKit kit)
    {
        var (call, send) = kit.Orders(Phrase.Of("hint.send-to-work"));
        var repair = kit.Teach(new TutorialRightBarricadeRepairState
        {
            barricade = (BuildingBarricade)kit.Building("barricade-right-1"), tutorialStages = { call, send },
        }, Phrase.Of("lesson.other-wall"), Phrase.Of("lesson.fallen-wall"));
        return kit.Day(2, [repair]);
    }
}
