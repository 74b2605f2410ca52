/*
 * Builds the tutorial of the map scene from objects that exist already: it hangs arrows on the
 * moon, the start button and the first tab, and ties tutorial states to the buttons they concern.
 * One manager holds the states, grouped by day, together with the elements of one lesson frame.
 * Build must run after the tabs, the moon and the start buttons are complete, because it searches
 * them and adds children to them.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The tutorial on the map, between the first days.</summary>
static class MetaLessons
{
    static readonly Vector2 s_overTabs = new(0, 150), s_overArrow = new(0, 260);

    /// <param name="start">The button that starts the next day.</param>
    /// <param name="night">The button that starts the next day in the evening.</param>
    public static SceneObject Build(IReadOnlyList<SceneObject> tabs, SceneObject moon, SceneObject start, SceneObject night)
    {
        var frame = new LessonFrame();
        frame.Elements.Frame.SetStopTimeState(false);
        // The buttons have the order of the tabs: index 0 is the hero, ^2 the army and ^1 the map.
        // Another order of the tabs changes what the lessons point to.
        var buttons = tabs.Select(static tab => tab.Get<MetaInterfaceView>()).First(static view => view is not null)!.buttons;
        // Tabs other than the last one are inactive after they are built, so the search for the
        // army must include inactive objects.
        var army = tabs.Select(static tab => tab.GetBelow<MetaArmyView>(includeInactive: true)).First(static view => view is not null)!;
        var pointer = LessonFrame.Pointer(
            new UIRect { Anchor = Anchors.Top, Pivot = Anchors.Bottom, AnchoredPosition = new(0, 14), Size = new(100, 100) },
            pointsDown: true);
        var toMoon = LessonFrame.Pointer(
            new UIRect { Anchor = Anchors.Right, Pivot = Anchors.Right, AnchoredPosition = new(-44, 10), Size = new(100, 100) },
            pointsDown: false);
        // Points to the left from the right of the moon, because the counters are on its other side.
        toMoon.Transform.LocalScale = new(-1, 1, 1);
        var toHero = LessonFrame.Pointer(
            new UIRect { Anchor = Anchors.Top, Pivot = Anchors.Bottom, AnchoredPosition = new(0, 6), Size = new(70, 70) },
            pointsDown: true);
        // As children, the arrows keep their place relative to what they point to.
        start.Children.Add(pointer);
        moon.Children.Add(toMoon);
        buttons[0].Object.Children.Add(toHero);

        // Four phrases stand beside four stages in the same order. The first stage names no
        // elements, so it has nothing to point to.
        var walk = new MetaTutorialInitState
        {
            tutorialText = new(Phrase.Of("meta-lesson.road"), Phrase.Of("meta-lesson.moon"), Phrase.Of("meta-lesson.start"), Phrase.Of("meta-lesson.hero")),
            lastHint = pointer,
            buttons = [start.Require<Button>(), night.Require<Button>(), buttons[0]],
            recommended = buttons[0],
            tutorialStages =
            {
                new(),
                new() { elements = [moon], obj_subStep = toMoon },
                new() { elements = [start, night], obj_subStep = pointer, framePosition = s_overArrow },
                new() { elements = [buttons[0].Object], obj_subStep = toHero, framePosition = s_overArrow },
            },
        };
        var hire = new TutorialBuyArmyState
        {
            tutorialText = new(Phrase.Of("meta-lesson.woodcutter"), Phrase.Of("meta-lesson.hire"), Phrase.Of("meta-lesson.pay")),
            buyButton = army.buyButton,
            armyView = army,
            tutorialStages =
            {
                new() { elements = [army.woodcutter.button.Object, army.buyButton.Object] },
                new() { elements = [army.buyButton.Object] },
                new() { blinks = true },
            },
        };
        var leave = new TutorialMapArmyButtonsState
        {
            tutorialText = new(Phrase.Of("meta-lesson.army"), Phrase.Of("meta-lesson.back-to-map")),
            framePosition = s_overTabs,
            armyButton = buttons[^2],
            mapButton = buttons[^1],
            buyArmyState = hire,
            pointerToTownhall = pointer,
            tutorialStages = { new() { elements = [buttons[^2].Object] }, new() { elements = [buttons[^1].Object] } },
        };
        // The two states refer to each other, so this link has to wait until both exist.
        hire.bottomPanel = leave;
        var manager = new MetaTutorialManager { UIElements = frame.Elements, pageSound = Sounds.Card, states = [Day(1, walk), Day(2, leave, hire)] };
        return new("Tutorial") { Components = { manager }, Children = { frame.Screen, manager.states.Select(static day => day.m_Object) } };
    }

    /// <summary>
    /// Days count from zero, so dayID 1 gets the object name "Day 2". The same states go to the
    /// manager's entry and to the object as components.
    /// </summary>
    static TutorialInitializeByDay Day(int day, params TutorialState[] states) =>
        new() { dayID = day, States = states, m_Object = new($"Day {day + 1}") { Components = { states } } };
}
