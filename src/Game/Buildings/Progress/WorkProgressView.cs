/*
 * Binds a view to one work at a time: Initialize drops the earlier work, and destruction ends the
 * subscription.
 */
namespace Fenholt.Buildings;

/// <summary>Shows the progress of some work on the screen.</summary>
public abstract class WorkProgressView : Component
{
    WorkProgress? _workProgress;

    public abstract bool IsDone { get; set; }

    public void Initialize(WorkProgress? workProgress)
    {
        ArgumentNullException.ThrowIfNull(workProgress);
        Unbind();
        _workProgress = workProgress;
        _workProgress.ProgressChanged += OnProgressChanged;
        // The event reports only later changes, so the current value is drawn here.
        OnProgressChanged(workProgress.Progress);
    }

    protected override void OnDestroyed() => Unbind();

    protected abstract void OnProgressChanged(float progress);

    void Unbind() => _workProgress?.ProgressChanged -= OnProgressChanged;
}
