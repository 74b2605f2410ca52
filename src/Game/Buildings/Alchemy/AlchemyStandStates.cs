namespace Fenholt.Buildings;

/// <summary>Nobody is there who could explore anything.</summary>
public sealed class AlchemyStand_IdleState : ProdBase_IdleState
{
    /// <summary>Asks for somebody to work here.</summary>
    public required SceneObject _assignHint;

    /// <summary>Asks for mushrooms.</summary>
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

/// <summary>Somebody works here and waits for something to explore.</summary>
public sealed class AlchemyStand_ActiveState : ProdBase_ProductionState
{
    public required AlchemyStand _alchemyStand;
    public State _alchemyProdState = null!;

    /// <summary>Somebody was to be sent here.</summary>
    public QuestBinder? _asignToAlchemyQuestBinder;

    public override void RunOnStart()
    {
        base.RunOnStart();
        _asignToAlchemyQuestBinder?.CompleteBindedQuest();
    }

    public override State? RunCurrentState() => _alchemyStand is { ExploringUpgrade: true, CanWork: true } ? _alchemyProdState : base.RunCurrentState();
}

/// <summary>The exploration goes on.</summary>
public sealed class AlchemyStandProductionState : State
{
    public required AlchemyStand _alchemyStand;
    public required State _activeState;
    public required AlchemyStandAnimationController _animController;

    /// <summary>Somebody was to bring mushrooms.</summary>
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
