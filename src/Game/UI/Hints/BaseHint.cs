namespace Fenholt.UI;

/// <summary>A small panel whose parts fade in and out together.</summary>
public sealed class BaseHint : Component
{
    public float time = 0.4f;

    IHidable[] _appearingObjects = [];

    protected override void OnCreated() => _appearingObjects = [.. Object.GetAllBelow<IHidable>(includeInactive: true)];

    public void Hide()
    {
        foreach (var part in _appearingObjects) part.Hide(time / 2);
    }

    public void Appear()
    {
        foreach (var part in _appearingObjects) part.Appear(time / 2);
    }

    /// <summary>Puts a copy of a hint below everything else on the scene's main canvas.</summary>
    internal static BaseHint? Copy(Template? template, Scene scene)
    {
        if (template is null || scene.Find<MainCanvas>(includeInactive: true) is not { } canvas) return null;
        var copy = template.Build();
        canvas.Object.Children.Add(copy);
        copy.Transform.SetFirstSibling();
        var hint = copy.Require<BaseHint>();
        foreach (var part in hint._appearingObjects) part.Hide(0);
        return hint;
    }
}
