namespace Fenholt.Story;

/// <summary>One hint of a lesson: the elements that it highlights, and the objects that it adds to the screen.</summary>
public sealed class TutorialStage
{
    const int MillisecondsToRest = 500;

    /// <summary>Arrows and keys.</summary>
    public SceneObject? obj_subStep;
    public IReadOnlyList<SceneObject> elements = [];

    /// <summary>The position of the frame during the hint. Null: the position that its lesson defines.</summary>
    public Vector2? framePosition;

    /// <summary>Whether the elements blink.</summary>
    public bool blinks;

    readonly TutorialMasker _masker = new();
    GraphicToBlink? _graphicBlinking;
    bool _isShown;

    /// <param name="host">The object that gets the component for the blinking.</param>
    public void Active(SceneObject host)
    {
        if (_isShown) return;
        _isShown = true;
        obj_subStep?.SetActive(true);
        _masker.elements = elements;
        _masker.ViewMask();
        if (blinks)
        {
            _graphicBlinking ??= host.Add<GraphicToBlink>();
            _graphicBlinking.CreateNewList(elements.SelectMany(static element => element.GetAllBelow<Graphic>()));
            _graphicBlinking.StartInfinityBlinking(true);
        }
        if (elements.Count > 0) host.Scene!.World.Tasks.Forget(LetRest(host));
    }

    /// <summary>Ignores clicks for a moment, because a highlighted element may be in the place of the "Next" button that was just clicked.</summary>
    static async Task LetRest(SceneObject host)
    {
        var cover = new Canvas { Layer = SortingLayer.SpriteMask, Order = int.MaxValue };
        host.Children.Add(new SceneObject("Cover") { Components = { cover, new HitArea(), new Button { Interactable = false } } });
        await cover.World.Tasks.Delay(MillisecondsToRest, cover);
        cover.Object.Destroy();
    }

    public void Hide()
    {
        if (!_isShown) return;
        _isShown = false;
        obj_subStep?.SetActive(false);
        _masker.ResetView();
        _graphicBlinking?.StopBlinking();
    }
}
