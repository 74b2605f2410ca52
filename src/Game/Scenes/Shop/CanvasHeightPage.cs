using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>A beam that is taller on high canvases. The market fits all screens without one.</summary>
static class CanvasHeightPage
{
    public static SceneDefinition Scene { get; } = new("canvas-height", static scene =>
    {
        var screen = Screen("Canvas", ScreenOrder.Level);
        var beam = new SceneObject("Beam")
        {
            Components =
            {
                new UIRect { Size = new(900, 1) },
                new Image { Color = Look.Crimson },
                new AdaptiveScaleByCanvasHeight { _canvasTransform = screen.Add(new UIRect()) },
            },
        };
        screen.Children.Add(beam);
        scene.Add(new SceneObject("Camera") { Components = { new Camera { Background = Look.Parchment } } });
        scene.Add(screen);
    });
}
