/*
 * Shows loading in two ways over one picture: as a bar, driven by SceneLoadingUI, and as a number
 * in percent, driven by LoadScreenView. Both receive the same LoadProgressBar, which
 * LoadingBar.Build hands out, so the bar has to be built first.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The scene between all others.</summary>
public static class LoadingScene
{
    public static SceneDefinition Scene { get; } = new(SceneNames.Loading, static scene =>
    {
        var picture = LoadingPicture.Build(setsOut: true);
        var bar = LoadingBar.Build(out var progress);
        bar.Add(new SceneLoadingUI { progressBar = progress });
        scene.Add(picture);
        scene.Add(bar);
        // The traveller is looked up inside the picture. A picture without a LoadScreenMCView
        // would pass null on to the view.
        scene.Add(ByNumber(picture.GetBelow<LoadScreenMCView>()!, progress));
    });

    /// <summary>Shows the progress in percent instead of the bar. Only scene changes by <see cref="LoadingUtility"/> use it.</summary>
    static SceneObject ByNumber(LoadScreenMCView traveller, LoadProgressBar bar)
    {
        var percent = new LoadScreenProgressView { bar = bar };
        // This is the same spot as the bar's own text, 98 above the bottom edge.
        var number = Caption(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 98), Size = new(400, 48) }, "", Look.Body);
        number.Add(percent);
        var keys = Caption(new UIRect { Fills = true }, Phrase.Of("loading.keys"));
        var panel = Area(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 168), Size = new(1000, 72) }, keys);
        var blocker = Area(new UIRect { Fills = true });
        var mist = Area(new UIRect { Fills = true });
        mist.Add(new Image { Picture = "effects/fog", Color = Color.Hex("#9db6e6"), TakesPointer = false });
        var view = new LoadScreenView
        {
            _raycastBlocker = blocker.Add(new Image()), _progressView = percent, _mCView = traveller, _buttonsTutorial = keys.Require<Label>(),
            _tutorialPanel = panel.Add(new Image { Color = Look.Plum }), _splashEffect = mist.Add(new ScreenTransition()),
        };
        // One order above the bar's screen, so that the mist and the number lie over the bar.
        var screen = Screen("By number", ScreenOrder.Loading + 1, mist, panel, number, blocker);
        screen.Add(view);
        return screen;
    }
}
