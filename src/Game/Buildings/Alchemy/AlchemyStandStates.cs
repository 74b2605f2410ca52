namespace Fenholt.Buildings;

/// <summary>No worker is at the stand.</summary>
public sealed class AlchemyStand_IdleState : ProdBase_IdleState
{
    /// <summary>Asks the player to send a worker.</summary>
    public required SceneObject _assignHint;

    /// <summary>Asks the player for mushrooms.</summary>
    public required SceneObject _beginResearchHint;

    public override void RunOnStart()
    {
        base.RunOnStart();
        ShowHints(isIdle: true);
    }

    public override void RunOnExit()
    {
        base.RunOnExit();
        ShowHints(isIdle: false);
    }

    void ShowHints(bool isIdle)
    {
        _assignHint.SetActive(isIdle);
        _beginResearchHint.SetActive(!isIdle);
    }
}

/// <summary>A worker is at the stand and waits for mushrooms.</summary>
public sealed class AlchemyStand_ActiveState : ProdBase_ProductionState
{
    public required AlchemyStand _alchemyStand;
    public State _alchemyProdState = null!;

    /// <summary>Completes the quest to send a worker here.</summary>
    public QuestBinder? _asignToAlchemyQuestBinder;

    public override void RunOnStart()
    {
        base.RunOnStart();
        _asignToAlchemyQuestBinder?.CompleteBindedQuest();
    }

    public override State? RunCurrentState() => _alchemyStand is { ExploringUpgrade: true, CanWork: true } ? _alchemyProdState : base.RunCurrentState();
}

/// <summary>An exploration is in progress.</summary>
public sealed class AlchemyStandProductionState : State
{
    public required AlchemyStand _alchemyStand;
    public required State _activeState;
    public required AlchemyStandAnimationController _animController;

    /// <summary>Completes the quest to bring mushrooms.</summary>
    public QuestBinder? _giveMusgroomsQuestBinder;

    public override void RunOnStart()
    {
        _animController.Write(true);
        _giveMusgroomsQuestBinder?.CompleteBindedQuest();
    }

    public override void RunOnExit() => _animController.Write(false);

    public override State? RunCurrentState()
    {
        if (!_alchemyStand.ExploringUpgrade || !_alchemyStand.CanWork) return _activeState;
        _alchemyStand.progressBar.EvaluateProgress();
        return this;
    }
}
