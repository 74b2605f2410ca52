namespace Fenholt.Story;

/// <summary>Leads the player through the end of the story. It starts at the first red moon after the hunt for the vampires.</summary>
public sealed class DemoEndSequenceEnabler : Component
{
    const float SecondsInHole = 2, AtHole = 5;

    /// <summary>Twice the time that the way to the hole takes without a fight.</summary>
    const float SecondsOnWay = 30;

    public required Template _thanksForPlayingView;

    /// <summary>Notices the hero down in the hole.</summary>
    public required LightWeightSpotRange _holePlayerSpot;

    /// <summary>To the right of this position the hero is on his way to the hole.</summary>
    public required float _homeEnds;

    /// <summary>Raised when the elder calls the hero to the hole.</summary>
    public readonly SceneEvent onCall = [];
    public required HoleDungeonController hole;
    public ConversationLine[] _conversationLines_Chief = [];

    /// <summary>Said instead of the other lines if all enemies have been beaten.</summary>
    public ConversationLine[] _linesAfterFight = [];
    public required QuestUtilities _lastChiefQuestUtilities;
    public float _secondsBeforeLastQuestStart = 60;

    StoryTeller _story = null!;
    QuestSystem _questSystem = null!;
    StoryProgress _progress = null!;
    GameManager _game = null!;
    DelayedCall? _waiting;
    Action? _victory;
    bool _isAtHole, _isInHole, _isCalled;
    float _secondsOutside;

    public bool DemoEnded { get; private set; }

    bool IsOutside => _game.Player is { Health: > 0 } hero && hero.Position.X > _homeEnds;

    [Inject]
    void Construct(QuestSystem questSystem, StoryTeller story, UserDataAccessService data, GameManager game) =>
        (_questSystem, _story, _progress, _game) = (questSystem, story, new(data), game);

    public void EnableLastDemoSequence() => _waiting = Delay(_secondsBeforeLastQuestStart, () => LeadToEnd(_conversationLines_Chief));

    /// <summary>Delays the victory until the end of the story, if all enemies are beaten before the hero has been in the hole.</summary>
    /// <returns>False if the victory does not have to wait.</returns>
    public bool TryHoldBack(Action victory)
    {
        if (_waiting is null || DemoEnded) return false;
        var isFirst = _victory is null;
        _victory = victory;
        if (!_waiting.IsOver)
        {
            _waiting.Cancel();
            LeadToEnd(_linesAfterFight);
        }
        // The hero has stayed to fight after the call. Without a reminder, the player would wait for the end of the night.
        else if (isFirst && !_isAtHole && !_isInHole)
        {
            // Replaces a call that has not been read to its end.
            _story.Skip(_conversationLines_Chief);
            _story.Tell(_linesAfterFight, isUrgent: true);
        }
        return true;
    }

    public void LastStep()
    {
        if (!_isInHole) StartRoutine(End());
        _isInHole = true;
        SkipCall();
    }

    /// <summary>Skips the call when the hero is at the hole, because the use key has to open the way down.</summary>
    protected override void OnFrame()
    {
        var wasAtHole = _isAtHole;
        _isAtHole = MathF.Abs(_game.Player.Position.X - hole.exitDoor.leadRoom!.Door.Position.X) < AtHole;
        if (_isAtHole && !wasAtHole) SkipCall();
        if (_isCalled && IsOutside) _secondsOutside += World.Time.Delta;
    }

    protected override void OnDisabled() => _holePlayerSpot.OnEnter -= LastStep;

    void SkipCall()
    {
        _story.Skip(_conversationLines_Chief);
        _story.Skip(_linesAfterFight);
    }

    void LeadToEnd(ConversationLine[] call)
    {
        Transform.Children[0].Object.SetActive(true);
        _isCalled = true;
        // The town hall cannot be damaged while the hero follows the call or is in the hole, but waiting outside does not win the night.
        _game.MainTownHall?.attachedToBuilding?.integrity.isSpared = () => _isInHole || IsOutside && _secondsOutside < SecondsOnWay;
        onCall.Invoke();
        _story.Tell(call, isUrgent: true);
        StartRoutine(Ask());
        _holePlayerSpot.OnEnter += LastStep;
        if (_holePlayerSpot.CollidedWithObstacle) LastStep();
    }

    /// <summary>The quest appears together with the call, which waits while the hero is underground.</summary>
    IEnumerator<Wait> Ask()
    {
        while (!_story.IsTelling(_conversationLines_Chief) && !_story.IsTelling(_linesAfterFight) && !_isAtHole && !_isInHole) yield return Wait.NextFrame;
        if (_lastChiefQuestUtilities.CurrentQuest is { } quest) _questSystem.EnableQuest(quest);
        if (!_isInHole) _questSystem.QuestPointer.SetDestination(_lastChiefQuestUtilities.CurrentQuestDestination);
    }

    IEnumerator<Wait> End()
    {
        yield return Wait.RealSeconds(SecondsInHole);
        var scene = Object.Scene!;
        MainCanvas? canvas;
        // Other windows hide the canvas, so wait until they are closed.
        while ((canvas = scene.Find<MainCanvas>()) is null || World.Time.IsPaused) yield return Wait.NextFrame;
        var view = scene.Create(_thanksForPlayingView, parent: canvas.Transform).Require<GameOverView>();
        DemoEnded = true;
        NoteEnd();
        EndLastQuest();
        view.Init(_victory is null ? null : () => Win(view));
        view.Show();
        scene.Find<PlayerInput>()?.stateManager.SwitchState("demo-end");
        World.Time.Hold(this);
        AnalyticsEvents.GameCompleted();
    }

    /// <summary>Records the end, so that later red moons do not repeat it and the elder mentions it on the next day.</summary>
    public void NoteEnd()
    {
        _progress.IsEndArmed = false;
        if (_lastChiefQuestUtilities.CurrentQuest is { } quest) _progress.Note(quest, ErrandStage.Done);
    }

    void EndLastQuest()
    {
        _questSystem.QuestPointer.SetDestination(null);
        if (_lastChiefQuestUtilities.CurrentQuest is not { } quest) return;
        _questSystem.EndQuest(quest);
        _questSystem.QuestCompleteTextBehaviour();
    }

    void Win(GameOverView view)
    {
        view.Object.Destroy();
        Object.Scene!.Find<PlayerInput>()?.stateManager.SwitchState("idle");
        World.Time.Release(this);
        _victory!();
    }
}
