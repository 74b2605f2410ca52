namespace Fenholt.Story;

/// <summary>One hint of a lesson: what it lifts above the dimming, and what it adds to the screen.</summary>
public sealed class TutorialStage
{
    /// <summary>Arrows and keys.</summary>
    public SceneObject? obj_subStep;
    public IReadOnlyList<SceneObject> elements = [];

    /// <summary>Where the frame stands meanwhile; none: where its lesson has it.</summary>
    public Vector2? framePosition;

    /// <summary>The elements blink.</summary>
    public bool blinks;

    readonly TutorialMasker _masker = new();
    GraphicToBlink? _graphicBlinking;
    bool _isShown;

    /// <param name="host">Carries the blinking.</param>
    public void Active(SceneObject host)
    {
        if (_isShown) return;
        _isShown = true;
        obj_subStep?.SetActive(true);
        _masker.elements = elements;
        _masker.ViewMask();
        if (!blinks) return;
        _graphicBlinking ??= host.Add<GraphicToBlink>();
        _graphicBlinking.CreateNewList(elements.SelectMany(static element => element.GetAllBelow<Graphic>()));
        _graphicBlinking.StartInfinityBlinking(true);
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
