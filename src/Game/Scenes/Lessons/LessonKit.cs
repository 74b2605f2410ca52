using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Parts that the tutorials of all days share: the frame with the texts, the hero, the town and the pigs.</summary>
sealed class LessonKit(Town town, Troop troop)
{
    public LessonFrame Frame { get; } = new();
    public Player Hero => troop.Player;

    public Building Building(string id) => town[id];

    /// <param name="words">One text for each part of the lesson.</param>
    public T Teach<T>(T lesson, params ConversationConfiguration[] words) where T : TutorialState
    {
        (lesson.tutorialText, lesson.follower) = (new(words), Frame.Arrow);
        if (lesson is TutorialWithPigs withPigs) (withPigs.recruitmentSystem, withPigs.pigsRoot) = (Hero._recruitmentSys, troop.Pigs);
        return lesson;
    }

    /// <summary>The hints for calling a pig and for sending it to work.</summary>
    public (TutorialStage Call, TutorialStage Send) Orders(Phrase order) =>
    (
        new() { obj_subStep = LessonFrame.Hint(Hero, "call", Phrase.Of("hint.call"), press: new CallButton()) },
        new() { obj_subStep = LessonFrame.Hint(Hero, "send", order, press: new SendButton()) }
    );

    /// <param name="lessons">The first one starts with the day.</param>
    /// <param name="things">Objects in the world that the lessons need.</param>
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

    /// <summary>Finds a button on the panel of a building.</summary>
    public static Pseudo3DButton ButtonOf(Building building, string name)
    {
        var panel = building.Require<BuildingInitializer>().buildingActsPanel!;
        return (Pseudo3DButton)panel.buildBuildingGroup.buttons.Concat(panel.upgradeInProcessGroup.buttons).First(button => button.uiName == name);
    }

    public static SpriteToBlink Blinker(Building building, string name) => new() { rendererToBlink = [ButtonOf(building, name).Require<SpriteRenderer>()] };
}
