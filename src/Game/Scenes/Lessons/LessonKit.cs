using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>What the lessons of all days are made of: the frame they speak through, and whom and what they are about.</summary>
sealed class LessonKit(Town town, Troop troop)
{
    public LessonFrame Frame { get; } = new();
    public Player Hero => troop.Player;

    public Building Building(string id) => town[id];

    /// <param name="words">One part of the lesson after another.</param>
    public T Teach<T>(T lesson, params ConversationConfiguration[] words) where T : TutorialState
    {
        (lesson.tutorialText, lesson.follower) = (new(words), Frame.Arrow);
        if (lesson is TutorialWithPigs withPigs) (withPigs.recruitmentSystem, withPigs.pigsRoot) = (Hero._recruitmentSys, troop.Pigs);
        return lesson;
    }

    /// <summary>The keys that call a pig and send him to work.</summary>
    public (TutorialStage Call, TutorialStage Send) Orders(Phrase order) =>
    (
        new() { obj_subStep = LessonFrame.Hint(Hero, "call", Phrase.Of("hint.call"), press: new CallButton()) },
        new() { obj_subStep = LessonFrame.Hint(Hero, "send", order, press: new SendButton()) }
    );

    /// <param name="lessons">The first one begins with the day.</param>
    /// <param name="things">What stands in the world for them.</param>
    public TutorialInitializeByDay Day(int day, TutorialState[] lessons, params SceneObject[] things)
    {
        var hints = lessons.SelectMany(
            static lesson => lesson.tutorialStages.Select(static stage => stage.obj_subStep).Append(lesson.stateObject)).OfType<SceneObject>();
        var screen = Area(new UIRect { Fills = true }, [.. hints.Distinct()]);
        Frame.Screen.Children.Add(screen);
        return new()
        {
            dayID = day, States = lessons, m_Object_Canvas = screen,
            m_Object = new($"Day {day + 1}") { Components = { lessons }, Children = { things } },
        };
    }

    /// <summary>On the panel beside a building.</summary>
    public static Pseudo3DButton ButtonOf(Building building, string name)
    {
        var panel = building.Require<BuildingInitializer>().buildingActsPanel!;
        return (Pseudo3DButton)panel.buildBuildingGroup.buttons.Concat(panel.upgradeInProcessGroup.buttons).First(button => button.uiName == name);
    }

    public static SpriteToBlink Blinker(Building building, string name) => new() { rendererToBlink = [ButtonOf(building, name).Require<SpriteRenderer>()] };
}
