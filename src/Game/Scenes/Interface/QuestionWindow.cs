/*
 * Builds a hidden question window and returns the modal that runs it. The question's text starts
 * empty, and the caller sets it with DisplayText. The modal is a component of the screen, so its
 * Object is what has to become active.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Asks the player a question with two answers.</summary>
static class QuestionWindow
{
    /// <param name="leaves">Whether the key for leaving closes the question without an answer.</param>
    public static TwoOptionsModal Build(Phrase title, Phrase yes, Phrase no, bool leaves = true)
    {
        var text = Text(new UIRect { AnchoredPosition = new(0, 40), Size = new(700, 180) }, "", Look.Body, TextAlign.Center);
        // The dimmed background is itself a button, handed over as OutsideModalButton, and takes
        // the place of a backdrop.
        var outside = Pressable(new UIRect { Fills = true }, "white");
        outside.Require<Image>().Color = Look.Dimming;
        // Otherwise the whole background would grow and make a sound when the pointer reached it.
        outside.Get<Liveliness>()!.Destroy();
        var (accept, refuse) = (
            Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(-170, 70), Size = new(300, 92) }, yes),
            Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(170, 70), Size = new(300, 92) }, no));
        KeyCap.PutOnSelected(accept, refuse);
        var close = CloseButton(leaves: leaves);
        var modal = new TwoOptionsModal
        {
            textDisplay = text.Require<Label>(), YesButton = accept.Require<Button>(), NoButton = refuse.Require<Button>(),
            CloseButton = close.Require<Button>(), OutsideModalButton = outside.Require<Button>(),
        };
        // The background comes first, so that the window is drawn in front of it.
        var screen = Screen("Question", ScreenOrder.Question, outside, Window(new UIRect { Size = new(860, 500) }, title, text, accept, refuse, close));
        screen.Add(modal);
        screen.Active = false;
        return modal;
    }
}
