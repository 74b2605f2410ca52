using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The game's title and the progress bar, the same on all loading screens.</summary>
static class LoadingBar
{
    public static SceneObject Build(out LoadProgressBar progress)
    {
        var text = Caption(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 98), Size = new(1000, 96) }, "", Look.Body);
        // Lets a second line grow upwards.
        text.Require<Label>().Height = 0;
        var bar = Bar(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 38), Size = new(900, 56) }, Look.Gold, out var fill);
        progress = new LoadProgressBar { progressText = text.Require<Label>(), progressBar = fill };
        progress.SetProgress(0);
        return Screen("Loading", ScreenOrder.Loading, GameTitle.Build(), text, bar);
    }
}
