/*
 * Builds the panel with the quest text, the two arrows and the quest system that drives them. The
 * label is made first, because the plate, the first arrow and the text writer all refer to it.
 * Roots then holds two objects, one for the quest logic and one for the screen, and both are
 * needed.
 */
using static Fenholt.Scenes.ErrandsValues;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Shows the current quest, and the arrows that point to its places.</summary>
sealed class QuestBoard
{
    /// <param name="counters">The quest is only visible while this object is.</param>
    public QuestBoard(SceneObject? counters = null)
    {
        var line = Caption(new UIRect { Fills = true, AnchoredPosition = new(0, 2), Size = new(-44, -24) }, "", Look.Small, TextAlign.Left);
        line.Require<Label>().Wraps = true;
        var plate = Plate(new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(112, -174), Size = new(352, 106) }, line);
        // The plate lies over the level, so it must not catch the pointer.
        plate.Require<Image>().TakesPointer = false;
        plate.Add(new ShownWithText { text = line.Require<Label>(), frame = plate.Require<Image>() });
        plate.Add(new GrowsWithText { text = line.Require<Label>(), margin = new(0, 44) });
        var (arrow, second) = (Arrow(new QuestPointer { _words = line.Require<Label>() }), Arrow(new IndependentQuestPointer()));
        // Arrow returns the same object it was given, only typed as its base class, so this cast
        // holds.
        SecondArrow = (IndependentQuestPointer)second;
        // The quest system gets only the first arrow. The second one is left to whoever takes it
        // from SecondArrow.
        Quests = new() { TextPlayer = Writing.On(line), _letterTypeWait = LetterWait, _textCompletionColor = Done, QuestPointer = arrow };
        var screen = Screen("Errands", ScreenOrder.Level, arrow.Object, second.Object, plate);
        // Without counters the screen gets no fading at all and does not depend on another object.
        if (counters is not null) screen.Components.Add([new CanvasGroup(), new FadesWith { canvas = counters }]);
        var sounds = new QuestSounds { quests = Quests, given = Sounds.Quest, done = Sounds.QuestDone };
        Roots = [new("Quests") { Components = { Quests, new QuestSystemInstaller(Quests), sounds } }, screen];
    }

    public QuestSystem Quests { get; }

    /// <summary>For quests with two places.</summary>
    public IndependentQuestPointer SecondArrow { get; }
    public IReadOnlyList<SceneObject> Roots { get; }

    /// <summary>A place on the strip.</summary>
    public static SceneObject Place(float x, float height) => new("Place")
    {
        Position = new(x, Landscape.Ground, 0),
        Components = { new QuestDestination { _pointerOffset = new(0, height) } },
    };

    /// <summary>
    /// Fills in the shared look and timing of an arrow and returns the pointer it was given. The
    /// pointer sits on the 76 by 76 area, and its picture is a child that fills this area.
    /// </summary>
    static QuestPointer Arrow(QuestPointer pointer)
    {
        var image = Picture(new UIRect { Fills = true }, "interface/guide-arrow");
        (pointer._image, pointer._appearTime, pointer._blinkTime, pointer._blinkDistance) = (image.Require<Image>(), 0.3f, 0.5f, 14);
        pointer._image.TakesPointer = false;
        Area(new UIRect { AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopLeft, AnchoredPosition = new(66, -224), Size = new(76, 76) }, image).Add(pointer);
        return pointer;
    }
}
