namespace Fenholt.Practice;

/// <summary>The older worker changes clothes whenever he starts another kind of work.</summary>
public sealed class WorkerAnimationController : Units.WorkerAnimationController
{
    const int Plain = 0, Builder = 1, Gatherer = 2;

    public void Walking(bool value)
    {
        SetWorkerModel(Plain);
        Walk(value);
    }

    public new void Building(bool value)
    {
        SetWorkerModel(value ? Builder : Plain);
        base.Building(value);
    }

    public new void Gather(bool value)
    {
        SetWorkerModel(value ? Gatherer : Plain);
        base.Gather(value);
    }
}
