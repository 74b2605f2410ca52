namespace Fenholt.Buildings;

/// <summary>Lists the progress of all work in the settlement on the screen, so that the player sees it from everywhere.</summary>
public sealed class WorkProgressViewsContainer : Component
{
    public required UIRect _viewsContainer;

    /// <summary>The distance between two views, and from a full row to the one above it.</summary>
    public Vector2 step;
    public int inRow = int.MaxValue;

    readonly List<WorkProgressView> _progressViews = [];

    public void AddWorkProgressView(WorkProgressView view)
    {
        view.Transform.SetParent(_viewsContainer.Transform);
        _progressViews.Add(view);
        LineUp();
    }

    public void RemoveWorkProgress(WorkProgressView view)
    {
        if (!IsContainsWorkProgressView(view))
            throw new ArgumentException($"WorkProgressViewsContainer does not contain {view.Object.Name} WorkProgressView. " +
                "Before removing check if WorkProgressViewsContainer contains WorkProgressView via IsContainsWorkProgressView method.");
        _progressViews.Remove(view);
        view.Object.Destroy();
        LineUp();
    }

    public bool IsContainsWorkProgressView(WorkProgressView view) => _progressViews.Contains(view);

    void LineUp()
    {
        for (var i = 0; i < _progressViews.Count; i++) _progressViews[i].Require<UIRect>().AnchoredPosition = step * new Vector2(i % inRow, i / inRow);
    }
}

public sealed class WorkProgressViewsContainerInstaller(WorkProgressViewsContainer container) : Installer<WorkProgressViewsContainer>(container, isEager: true);
