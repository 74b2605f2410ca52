using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The story's conversations: the elder speaks, and the player pages on when he has read.</summary>
static class StoryBox
{
    const float RoomOfSpeaker = 150;

    public static SceneObject Build()
    {
        var box = new DialogueBox(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 16), Size = new(1060, 164) }, RoomOfSpeaker);
        var voice = new AudioManager { playOutsideOfBuilding = false };
        (box.Controller._dialogueAudioManager, box.Controller._changePagePool) = (voice, Sounds.PigTalk);
        (box.Appearer._appearAudioManager, box.Appearer._appearAudioPool) = (voice, Sounds.PigTalk);
        box.Controller._finalButton = DialogueBox.Arrow(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-22, 0), Size = new(64, 64) }, "▸", box.Controller.ToNextLine);
        SceneObject[] speakers = [LessonFrame.Elder(), VampireLord()];
        box.Box.Children.Add([box.Controller._finalButton, .. speakers]);
        var story = new MajorDialogueBox { DialogueAppearer = box.Appearer, DialogueController = box.Controller, Speakers = speakers };
        var teller = new StoryTeller();
        var screen = Screen("Story", ScreenOrder.Level + 2, box.Box);
        screen.Components.Add([
            story, teller, box.Appearer, box.Controller, new AudioSource { Everywhere = true, Group = SoundGroups.Sounds }, voice, new MajorDialogueBoxInstaller { majorDialogueBox = story, storyTeller = teller },
        ]);
        return screen;
    }

    static SceneObject VampireLord() => new("Vampire lord")
    {
        Active = false,
        Components = { new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(96, -62), Size = Vector2.Zero } },
        Children =
        {
            new SceneObject("Figure")
            {
                Scale = new(54, 54, 1),
                Components = { new Rig { Figure = "figures/vampire+figures/vampire-lord" }, new Animator { Controller = Stage.Still(VampireClips.Idle), TimeBase = TimeBase.Unscaled } },
            },
        },
    };
}
