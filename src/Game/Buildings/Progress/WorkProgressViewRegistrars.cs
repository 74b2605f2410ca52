namespace Fenholt.Buildings;

/// <summary>Has a view of its work on the screen, one at a time.</summary>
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
        if (WorkProgressViewInstance.Alive() || _workProgressViewsContainer is not { } container) return;
        WorkProgressViewInstance = Object.Scene!.Create(_workProgressViewTemplate, Vector3.Zero).Require<WorkProgressView>();
        WorkProgressViewInstance.Initialize(_workProgress);
        container.AddWorkProgressView(WorkProgressViewInstance);
    }

    public void Unregister()
    {
        if (WorkProgressViewInstance.Alive() && _workProgressViewsContainer.Alive()) _workProgressViewsContainer.RemoveWorkProgress(WorkProgressViewInstance);
        WorkProgressViewInstance = null;
    }

    protected override void OnDestroyed() => Unregister();
}

/// <summary>For work that is seen only while somebody is at it.</summary>
public sealed class WorkProgressViewOnEnabledRegistrar : WorkProgressViewRegistrarBase
{
    protected override void OnEnabled() => Register();
    protected override void OnDisabled() => Unregister();
}

/// <summary>From the first look at the mushrooms until the hero has come and chosen.</summary>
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
        base.OnDestroyed();
    }

    void Begin()
    {
        Register();
        WorkProgressViewInstance?.IsDone = false;
    }

    void End() => WorkProgressViewInstance?.IsDone = true;
}
