/*
 * Creates a view from a template, binds it to the work and hands it to the container, which places
 * it and destroys it on removal. The subclasses choose the moments: one follows enabling and
 * disabling, the other the events of an alchemy stand. Without a container, nothing is shown.
 */
namespace Fenholt.Buildings;

/// <summary>Adds a view of some work to the screen, and removes it again.</summary>
public abstract class WorkProgressViewRegistrarBase : Component
{
    public required Template _workProgressViewTemplate;
    public required WorkProgress _workProgress;

    WorkProgressViewsContainer? _workProgressViewsContainer;

    protected WorkProgressView? WorkProgressViewInstance { get; private set; }

    [Inject(Optional = true)]
    void Construct(WorkProgressViewsContainer? container) => _workProgressViewsContainer = container;

    public void Register()
    {
        // A living view is kept, so a repeated call adds no second one.
        if (WorkProgressViewInstance.Alive() || _workProgressViewsContainer is not { } container) return;
        WorkProgressViewInstance = Object.Scene!.Create(_workProgressViewTemplate, Vector3.Zero).Require<WorkProgressView>();
        WorkProgressViewInstance.Initialize(_workProgress);
        container.AddWorkProgressView(WorkProgressViewInstance);
    }

    public void Unregister()
    {
        // The view or the container may already be gone when this runs on destruction.
        if (WorkProgressViewInstance.Alive() && _workProgressViewsContainer.Alive()) _workProgressViewsContainer.RemoveWorkProgress(WorkProgressViewInstance);
        WorkProgressViewInstance = null;
    }

    protected override void OnDestroyed() => Unregister();
}

/// <summary>For work whose progress is only shown while the component is enabled.</summary>
public sealed class WorkProgressViewOnEnabledRegistrar : WorkProgressViewRegistrarBase
{
    protected override void OnEnabled() => Register();
    protected override void OnDisabled() => Unregister();
}

/// <summary>Shows the progress from the start of an exploration until the hero has chosen an upgrade.</summary>
public sealed class AlchemyWorkProgressViewRegistrar : WorkProgressViewRegistrarBase
{
    public required AlchemyStand _alchemyStand;

    protected override void OnCreated()
    {
        _alchemyStand.StartExplore += Begin;
        _alchemyStand.StopExplore += End;
        _alchemyStand.RestartExploring += Unregister;
    }

    protected override void OnDestroyed()
    {
        _alchemyStand.StartExplore -= Begin;
        _alchemyStand.StopExplore -= End;
        _alchemyStand.RestartExploring -= Unregister;
        // The override replaces the base method, which removes the view.
        base.OnDestroyed();
    }

    void Begin()
    {
        Register();
        // The view may be left from the last exploration and still be marked as done.
        WorkProgressViewInstance?.IsDone = false;
    }

    /// <summary>
    /// The view stays in the list until exploring restarts or this component is destroyed.
    /// </summary>
    void End() => WorkProgressViewInstance?.IsDone = true;
}
