/*
 * Shows a beam and a line of text on one screen, to make visible how AdaptiveScaleByCanvasHeight
 * reacts to the height of the canvas.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>A test page for scaling by canvas height, which the market does not use.</summary>
static class CanvasHeightPage
{
    public static SceneDefinition Scene { get; } = new("canvas-height", static scene =>
    {
        // The screen comes before the beam, because the beam's scaler needs the screen's UIRect as
        // its measure.
        var screen = Screen("Canvas", ScreenOrder.Level);
        // The beam is one unit high, so a vertical scale factor can be read directly as its
        // height.
        var beam = new SceneObject("Beam")
        {
            Components =
            {
                new UIRect { Size = new(900, 1) },
                new Image { Color = Look.Crimson },
                new AdaptiveScaleByCanvasHeight { _canvasTransform = screen.Add(new UIRect()) },
            },
        };
        var words = Text(
            new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -40), Size = new(1300, 120) },
            "On a high canvas, such as --size 1024x768, the beam is taller.", align: TextAlign.Center);
        screen.Children.Add([beam, words]);
        scene.Add(new SceneObject("Camera") { Components = { new Camera { Background = Look.Parchment } } });
        scene.Add(screen);
    });
}
