using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>What newcomers are told between their first days.</summary>
static class MetaLessons
{
    const string
        Road = "Well fought! This is the road that lies before us: ten days, and a night after each of them.",
        Moon = "The moon grows redder with every day. When it is full, they will come in crowds: use the time until then.",
        Start = "When you are ready, start the next day here. The small moon beside it leads straight into the night.",
        Army = "More hands make light work. Between the days you can hire pigs: have a look at the army.",
        BackToMap = "That is all there is to it. Back to the map, and on to the next day!",
        Woodcutter = "A woodcutter needs no tools, only room in the village. The others have to learn a trade in its building first.",
        Hire = "Have another one come, if you have the coins.",
        Pay = "Coins or gems, as you like. Whoever has a trade also needs the tools for it.";

    static readonly Vector2 s_besideStart = new(-160, 0), s_overTabs = new(0, 150);

    /// <param name="start">The button that begins the next day.</param>
    /// <param name="night">The one that begins it in the evening.</param>
    public static SceneObject Build(IReadOnlyList<SceneObject> tabs, SceneObject moon, SceneObject start, SceneObject night)
    {
        var (frame, keys) = (new LessonFrame(), new KeyNames());
        frame.Elements.Frame.SetStopTimeState(false);
        var buttons = tabs.Select(static tab => tab.Get<MetaInterfaceView>()).First(static view => view is not null)!.buttons;
        var army = tabs.Select(static tab => tab.GetBelow<MetaArmyView>(includeInactive: true)).First(static view => view is not null)!;
        var pointer = LessonFrame.Pointer(new UIRect { Anchor = Anchors.Top, Pivot = Anchors.Bottom, AnchoredPosition = new(0, 14), Size = new(100, 100) }, pointsDown: true);
        var toMoon = LessonFrame.Pointer(new UIRect { Anchor = Anchors.Left, Pivot = Anchors.Right, AnchoredPosition = new(44, 10), Size = new(100, 100) }, pointsDown: false);
        start.Children.Add(pointer);
        moon.Children.Add(toMoon);

        var walk = new MetaTutorialInitState
        {
            tutorialText = keys.Line(Road, Moon, Start), framePosition = s_besideStart, lastHint = pointer,
            tutorialStages = { new(), new() { elements = [moon], obj_subStep = toMoon }, new() { elements = [start, night], obj_subStep = pointer } },
        };
        var hire = new TutorialBuyArmyState
        {
            tutorialText = keys.Line(Woodcutter, Hire, Pay), buyButton = army.buyButton, armyView = army,
            tutorialStages = { new() { elements = [army.woodcutter.button.Object, army.buyButton.Object] }, new() { elements = [army.buyButton.Object] }, new() { blinks = true } },
        };
        var leave = new TutorialMapArmyButtonsState
        {
            tutorialText = keys.Line(Army, BackToMap), framePosition = s_overTabs, armyButton = buttons[^2], mapButton = buttons[^1], buyArmyState = hire, pointerToTownhall = pointer,
            tutorialStages = { new() { elements = [buttons[^2].Object] }, new() { elements = [buttons[^1].Object] } },
        };
        hire.bottomPanel = leave;
        var manager = new MetaTutorialManager { UIElements = frame.Elements, pageSound = Sounds.Card, states = [Day(1, walk), Day(2, leave, hire)] };
        return new("Tutorial") { Components = { manager, keys }, Children = { frame.Screen, manager.states.Select(static day => day.m_Object) } };
    }

    static TutorialInitializeByDay Day(int day, params TutorialState[] states) =>
        new() { dayID = day, States = states, m_Object = new($"Day {day + 1}") { Components = { states } } };
}
