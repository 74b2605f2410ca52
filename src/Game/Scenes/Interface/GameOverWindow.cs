/*
 * Describes the closing screen as a template, whose Build method makes the objects. Build stacks a
 * dark layer, a layer of mist and a panel with two buttons, then gives GameOverView references to
 * the parts that it animates or listens to. Everything that fades in starts with an alpha of zero.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The window at the end of the story. It thanks the player and offers to play on.</summary>
static class GameOverWindow
{
    public static Template Template { get; } = new("Thanks for playing", Build);

    static SceneObject Build()
    {
        // Fully transparent at first; the view receives this image as its fade image.
        var darkness = Area(new UIRect { Fills = true });
        darkness.Add(new Image { Color = Look.Plum.WithAlpha(0) });
        var mist = Area(new UIRect { Fills = true });
        mist.Add(new Image { Picture = "effects/mist", Color = Look.Crimson, TakesPointer = false });
        var outline = new ScreenTransition { Entries = [new() { Graphic = mist.Require<Image>() }] };

        var (again, menu) = (
            Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(-180, 62), Size = new(320, 96) }, Phrase.Of("end.back-to-night")),
            Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(180, 62), Size = new(320, 96) }, Phrase.Of("end.to-menu")));
        KeyCap.PutOnSelected(again, menu);
        var farewell = Text(new UIRect { AnchoredPosition = new(0, 40), Size = new(700, 220) }, Phrase.Of("end.night-again"), Look.Body, TextAlign.Center);
        var form = new GameOverCenterFormView { _thisCanvasGroup = new() { Alpha = 0 } };
        var panel = Panel(new UIRect { Size = new(900, 520) }, Phrase.Of("end.thanks"), farewell, again, menu);
        // The form and its canvas group go on the panel itself, so the group's alpha of 0 covers
        // the text and buttons too.
        panel.Components.Add([form, form._thisCanvasGroup]);

        // The curve passes its goal before it settles: 0 at the start, 1.06 after 60% of the time,
        // and 1 at the end.
        var view = new GameOverView
        {
            _fadeImage = darkness.Require<Image>(), _outlineEffect = outline, _centerForm = form, _farewell = farewell.Require<Label>(),
            _replayButton = again.Add(new GameOverReplayButton()), _menuButton = menu.Add(new GameOverToMenuButton()),
            _showCenterCurve = new() { (0, 0), (0.6, 1.06), (1, 1) },
        };
        var screen = Area(new UIRect { Fills = true }, darkness, mist, panel);
        screen.Components.Add([new Canvas { Layer = SortingLayer.SpriteMask, Order = ScreenOrder.Outcome }, outline, view]);
        return screen;
    }
}
