/*
 * Assembles the lessons of day 1 from the parts that a LessonKit supplies. Each state holds a
 * reference to the one after it, so they are created from last to first and then passed to kit.Day
 * in the order of play: recruit, repair, hurry. A new lesson needs a place in both the nextState
 * chain and that list.
 */
using static Fenholt.Scenes.LessonsValues;

namespace Fenholt.Scenes;

/// <summary>The tutorial of the first full day: calling a pig, repairing a wall and speeding up the day.</summary>
static class FirstDay
{
    public static TutorialInitializeByDay Build(LessonKit kit, Button skip)
    {
        // The call stage is shared by recruit and repair, while send belongs to repair alone.
        var (call, send) = kit.Orders(Phrase.Of("hint.send-to-work"));
        var hurry = kit.Teach(new SkipNightTutorialState
        {
            skipNightButton = skip, arrow = Beside(skip), tutorialStages = { new() { elements = [skip.Object] } },
        }, Phrase.Of("lesson.hurry"));
        var repair = kit.Teach(new TutorialLeftBarricadeRepairState
        {
            barricade = (BuildingBarricade)kit.Building("barricade-left-1"), nextState = hurry, tutorialStages = { call, send },
        }, Phrase.Of("lesson.to-the-wall"), Phrase.Of("lesson.how-to-mend"), Phrase.Of("lesson.fallen-wall"));
        var recruit = kit.Teach(new TutorialWoodCutterState
        {
            posX = WoodcutterWaits, nextState = repair, tutorialStages = { new(), call },
        }, Phrase.Of("lesson.woodcutter"), Phrase.Of("lesson.counter"), Phrase.Of("lesson.how-to-call"));
        return kit.Day(1, [recruit, repair, hurry]);
    }

    /// <summary>
    /// The arrow is a child of the button, so it moves with it. It has the button's size and is
    /// shifted to the left by the fixed distance.
    /// </summary>
    static SceneObject Beside(Button button)
    {
        var arrow = LessonFrame.Pointer(
            new UIRect { AnchoredPosition = new(-ArrowBesideButton, 0), Size = button.Require<UIRect>().Size }, pointsDown: false);
        button.Object.Children.Add(arrow);
        return arrow;
    }
}
