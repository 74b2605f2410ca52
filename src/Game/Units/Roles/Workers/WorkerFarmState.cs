/*
 * Keeps a worker busy at one tree while the grove makes progress. The start claims a free tree,
 * and then Begin and Work take turns: Begin picks a task and may order a walk, Work shows the task
 * after arrival and sets its end. The stop frees the tree and gives the hat back.
 */
namespace Fenholt.Units;

/// <summary>Tends a tree of the grove: rakes, gathers, looks into the crown, and rests now and then.</summary>
public sealed class WorkerFarmState : WorkState
{
    /// <summary>
    /// Number of equal draws for the next task: 0 to 3 give Tree, 4 to 6 PickUp, 7 to 9 Rake and 10
    /// Rest, so he rests about once in eleven tasks.
    /// </summary>
    const int Tasks = 11;
    /// <summary>
    /// Seconds after Begin in which standing does not count as arrival, so that a walk just ordered
    /// has time to start.
    /// </summary>
    const float Arrival = 0.2f;
    const float BesideTrunk = 0.9f;

    public required WorkerAnimationController anim;
    public SpotRange spot = null!;
    public float workStrength;
    public float defaultTaskCycleTime = 6;
    public float restTaskCycleTime = 3;

    AcornTreeFarm? _farm;
    ResourceTree? _workingTree;
    Task _task;
    double _arrivesFrom, _taskEnds;
    bool _works;

    enum Task { Tree, PickUp, Rake, Rest }

    public override void RunOnStart()
    {
        base.RunOnStart();
        _farm = (recruit.WorkZone as FarmInteractionZone)?.acornFarm;
        _workingTree = _farm?.GetFreeTree();
        // Without a tree the next run goes back to idle, and Stop leaves the hat alone.
        if (_workingTree is null) return;
        anim.ChangeHatFarming();
        Begin(Task.Tree);
    }

    public override State? RunCurrentState()
    {
        if (recruit.Occupied || _farm is null || _workingTree is null || spot.Contains<Enemy>()) return idleState;
        // The grove gains in each run, also while he walks or rests; tasks change only his place
        // and animation.
        _farm.Progress(workStrength * ((WorkerUnit)recruit).WorkSpeed);
        if (!_works)
        {
            if (Stands && World.Time.Now >= _arrivesFrom) Work();
        }
        else if (World.Time.Now >= _taskEnds)
            Begin(World.Random.Range(0, Tasks) switch { < 4 => Task.Tree, < 7 => Task.PickUp, < 10 => Task.Rake, _ => Task.Rest });
        return this;
    }

    protected override void Stop()
    {
        Show(null);
        if (_workingTree is not null)
        {
            anim.ChangeHatDefault();
            _workingTree.isOccupied = false;
        }
        (_farm, _workingTree) = (null, null);
        base.Stop();
    }

    /// <summary>
    /// PickUp and Rest order no walk, so he does them where the last task left him.
    /// </summary>
    void Begin(Task task)
    {
        (_task, _works, _arrivesFrom) = (task, false, World.Time.Now + Arrival);
        Show(null);
        if (task == Task.Tree) recruit.SetDestination(_workingTree!.GetBottom - new Vector3(BesideTrunk, 0, 0));
        else if (task == Task.Rake) recruit.SetDestination(_farm!.GetSpotToWork(_workingTree!));
    }

    void Work()
    {
        _works = true;
        // With the default times, a task shown at 100 ends at 106 and a rest at 103.
        _taskEnds = World.Time.Now + (_task == Task.Rest ? restTaskCycleTime : defaultTaskCycleTime);
        recruit.Movement.RotateTowards(_workingTree!.GetBottom);
        Show(_task);
    }

    /// <summary>
    /// Null matches no task, so it turns each animation off and takes back a pending rest.
    /// </summary>
    void Show(Task? task)
    {
        anim.GatherTree(task == Task.Tree);
        anim.Gather(task == Task.PickUp);
        anim.Farm(task == Task.Rake);
        if (task == Task.Rest) anim.Rest();
        else anim.UnRest();
    }
}
