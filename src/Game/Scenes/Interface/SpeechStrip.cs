/*
 * Builds the parchment box for spoken text and wires the parts that run it. One text object feeds
 * the DialoguePlayer, the controller gets that player and both arrows, and the appearer gets the
 * finished box. The box starts inactive. The constructor puts neither the controller nor the
 * appearer on a scene object, so the owner has to add them, as StoryBox does.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>A strip of parchment for spoken text, with arrows to turn the pages.</summary>
sealed class SpeechStrip
{
    /// <param name="left">Space for the speaker's figure, to the left of the text.</param>
    /// <param name="right">Additional space for a key, to the right of the text.</param>
    public SpeechStrip(UIRect place, float left = 0, float right = 0)
    {
        // The text is inset by 95 on both sides plus the reserved room. With left 150 and right 30
        // in a box 890 wide, its width is 890 - 370 = 520 and its centre moves by 60, which leaves
        // 245 on the left and 125 on the right.
        var text = Text(
            new UIRect { Fills = true, AnchoredPosition = new((left - right) / 2, 0), Size = new(-190 - left - right, -50) },
            "",
            Look.Body,
            left > 0 ? TextAlign.Left : TextAlign.Center);
        Player = Writing.On(text);
        Controller = new() { _dialoguePlayer = Player };
        // The arrows come after the controller because their handlers are its methods.
        Controller._leftButton = Arrow(
            new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(22 + left, 0), Size = new(64, 64) },
            "◂",
            Controller.ToPreviousLine);
        Controller._rightButton = Arrow(
            new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-22 - right / 2, 0), Size = new(64, 64) },
            "▸",
            Controller.ReadOn);
        // The whole panel is a button too, so a click beside the arrows also reads on.
        Box = new("Dialogue")
        {
            Active = false,
            Components = { place, new Image { Picture = "interface/panel", EdgeScale = 0.45f }, new Button { onClick = { Controller.ReadOn } } },
            Children = { text, Controller._leftButton, Controller._rightButton },
        };
        Appearer = new() { _dialogueBox = Box };
    }

    public SceneObject Box { get; }
    public DialoguePlayer Player { get; }
    public DialogueController Controller { get; }
    public DialogueAppearer Appearer { get; }

    /// <summary>
    /// Built directly and not through Widgets.Pressable, so an arrow gets no
    /// OnButtonDownSoundPlayer.
    /// </summary>
    public static SceneObject Arrow(UIRect place, string sign, Action onClick) => new("Arrow")
    {
        Components =
        {
            place,
            new HitArea(),
            new Label { Text = sign, FontSize = Look.Title, Color = Look.Brown },
            new Button { onClick = { onClick } },
            new Liveliness { growth = 1.2f },
        },
    };
}
