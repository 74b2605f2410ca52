namespace Fenholt.UI;

/// <summary>A small panel whose parts fade in and out together.</summary>
public sealed class BaseHint : Component
{
    public float time = 0.4f;

    IHidable[] _appearingObjects = [];
    bool _isShown;

    protected override void OnCreated() => _appearingObjects = [.. Object.GetAllBelow<IHidable>(includeInactive: true)];

    // The owner may have hidden the hint before its parts were created.
    protected override void OnFirstRun()
    {
        if (!_isShown) HideAtOnce();
    }

    public void Hide()
    {
        _isShown = false;
        foreach (var part in _appearingObjects) part.Hide(time / 2);
    }

    public void Appear()
    {
        _isShown = true;
        foreach (var part in _appearingObjects) part.Appear(time / 2);
    }

    /// <summary>Adds a copy of a hint to the scene's main canvas, behind everything else.</summary>
    internal static BaseHint? Copy(Template? template, Scene scene)
    {
        if (template is null || scene.Find<MainCanvas>(includeInactive: true) is not { } canvas) return null;
        var copy = template.Build();
        canvas.Object.Children.Add(copy);
        copy.Transform.SetFirstSibling();
        var hint = copy.Require<BaseHint>();
        hint.HideAtOnce();
        return hint;
    }

    void HideAtOnce()
    {
        foreach (var part in _appearingObjects) part.Hide(0);
    }
}
