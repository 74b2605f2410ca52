/*
 * Puts together the story's dialogue screen: a SpeechStrip with an extra final arrow, two key
 * signs and four speaker figures. The strip's controller and appearer share one audio manager and
 * are handed to a MajorDialogueBox, which also receives the speakers and the key signs. The
 * installer is then given that box and the StoryTeller. These components sit on the screen object
 * and not on the strip's box, which starts inactive.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The conversations of the story. The player turns the pages.</summary>
static class StoryBox
{
    const float RoomOfSpeaker = 150, RoomOfKey = 30;

    public static SceneObject Build()
    {
        // The box is as high as the clock, because the signs of tall buildings reach up to it.
        var place = new UIRect
        {
            AnchorMin = Anchors.Right, AnchorMax = Anchors.Right, Pivot = Anchors.BottomRight, AnchoredPosition = new(-256, 306), Size = new(890, 190),
        };
        var box = new SpeechStrip(place, RoomOfSpeaker, RoomOfKey);
        // One manager plays both the page sound and the talk sound, so it has to reach the screen
        // through Pieces.Heard below.
        var voice = new AudioManager();
        (box.Controller._dialogueAudioManager, box.Controller._changePagePool) = (voice, Sounds.Page);
        (box.Appearer._appearAudioManager, box.Appearer._appearAudioPool) = (voice, Sounds.PigTalk);
        // Lies exactly over the strip's right arrow, at -22 - 30 / 2 = -37, with the same sign and
        // handler. If the strip's formula for that arrow changes, this one must change with it.
        box.Controller._finalButton = SpeechStrip.Arrow(
            new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-22 - RoomOfKey / 2, 0), Size = new(64, 64) },
            "▸",
            box.Controller.ReadOn);
        var use = KeyCap.Build(new UIRect { Anchor = Anchors.BottomRight, AnchoredPosition = new(-46, 18), Size = new(46, 46) }, "use");
        var enter = KeyCap.Build(new UIRect { Anchor = Anchors.BottomRight, AnchoredPosition = new(-26, 18), Size = new(86, 46) }, "read");
        // The elder is the first speaker and the one figure left active; the others are switched
        // off in the next line. The same array goes to the MajorDialogueBox, so a new order here
        // also changes the order it receives.
        SceneObject[] speakers = [LessonFrame.Elder(), VampireLord(), Monk(), Hero()];
        foreach (var other in speakers[1..]) other.Active = false;
        // The box must have these children as well, since hiding the box is meant to hide the
        // speakers and key signs with it.
        box.Box.Children.Add([box.Controller._finalButton, use, enter, .. speakers]);
        var story = new MajorDialogueBox
        {
            DialogueAppearer = box.Appearer, DialogueController = box.Controller, Speakers = speakers, UseKey = use, OtherKey = enter,
        };
        var teller = new StoryTeller();
        var screen = Screen("Story", ScreenOrder.Level + 2, box.Box);
        screen.Components.Add([
            story,
            teller,
            box.Appearer,
            box.Controller,
            .. Pieces.Heard(voice, everywhere: true),
            new MajorDialogueBoxInstaller { majorDialogueBox = story, storyTeller = teller },
        ]);
        return screen;
    }

    static SceneObject VampireLord() => LessonFrame.Speaker(new Rig { Figure = "figures/vampire+figures/vampire-lord" }, Stage.Still(VampireClips.Idle));
    static SceneObject Monk() => LessonFrame.Speaker(new Rig { Figure = "figures/pig+figures/monk" }, Stage.Idler);
    static SceneObject Hero() => LessonFrame.Speaker(HeroFigure.Build(50, hasTorch: false));
}
