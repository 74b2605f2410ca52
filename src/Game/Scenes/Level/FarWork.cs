/*
 * Builds the corner area in which progress views are lined up, and the template for a single view:
 * a golden ring around the product's picture. Build and View share Size, so the spacing of the
 * container fits the views.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Shows in the lower right corner what the settlement is producing, wherever the hero is.</summary>
static class FarWork
{
    const float Size = 84;

    public static SceneObject Build(SceneObject counters)
    {
        var place = new UIRect { Anchor = Anchors.BottomRight, AnchoredPosition = new(-28, 28), Size = new(Size, Size) };
        // The step is Size plus a gap of 10, so 94: to the left and upwards, away from the corner,
        // with four views in a row.
        var container = new WorkProgressViewsContainer { _viewsContainer = place, step = new(-(Size + 10), Size + 10), inRow = 4 };
        var screen = Screen("FarWork", ScreenOrder.Level, Area(place));
        screen.Components.Add([new CanvasGroup(), new FadesWith { canvas = counters }]);
        screen.Components.Add([container, new WorkProgressViewsContainerInstaller(container)]);
        return screen;
    }

    /// <param name="picture">The picture of the product.</param>
    public static Template View(string picture) => new("WorkView", () =>
    {
        // The fill that Ring hands out becomes the progress bar of the view below.
        var ring = Ring(new UIRect { Fills = true }, Look.Gold, out var fill);
        var view = Area(new UIRect { Size = new(Size, Size) }, ring, Picture(new UIRect { Size = new(44, 44) }, picture));
        var shake = new Shake { shakeMagnifier = 6 };
        view.Components.Add([shake, new FillAmountProgressView { _progressBar = fill, _shake = shake, _doneColor = Color.Hex("#8fd05a") }]);
        return view;
    });
}
