namespace Fenholt.Story;

/// <summary>Leads the player through the end of the story. The first red moon after the hunt for the vampires starts it.</summary>
public sealed class DemoEndSequenceEnabler : Component
{
    const float SecondsInHole = 2, AtHole = 5;

    public required Template _thanksForPlayingView;

    /// <summary>Down in the hole.</summary>
    public required LightWeightSpotRange _holePlayerSpot;

    /// <summary>To the right of this place the hero is on his way to the hole.</summary>
    public required float _homeEnds;

    /// <summary>The call has come.</summary>
    public readonly SceneEvent onCall = [];
    public required HoleDungeonController hole;
    public ConversationLine[] _conversationLines_Chief = [];

    /// <summary>Replaces the other call when all enemies are beaten.</summary>
    public ConversationLine[] _linesAfterFight = [];
    public required QuestUtilities _lastChiefQuestUtilities;
    public float _secondsBeforeLastQuestStart = 60;

    StoryTeller _story = null!;
    QuestSystem _questSystem = null!;
    StoryProgress _progress = null!;
    GameManager _game = null!;
    DelayedCall? _waiting;
    Action? _victory;
    bool _isAtHole, _isInHole;

    public bool DemoEnded { get; private set; }

    [Inject]
    void Construct(QuestSystem questSystem, StoryTeller story, UserDataAccessService data, GameManager game) =>
        (_questSystem, _story, _progress, _game) = (questSystem, story, new(data), game);

    public void EnableLastDemoSequence() => _waiting = Delay(_secondsBeforeLastQuestStart, () => LeadToEnd(_conversationLines_Chief));

    /// <summary>When all enemies are beaten before the hero has been in the hole, the victory waits for the end of the story.</summary>
    /// <returns>False: there is nothing to wait for.</returns>
    public bool TryHoldBack(Action victory)
    {
        if (_waiting is null || DemoEnded) return false;
        _victory = victory;
        if (_waiting.IsOver) return true;
        _waiting.Cancel();
        LeadToEnd(_linesAfterFight);
        return true;
    }

    public void LastStep()
    {
        if (!_isInHole) StartRoutine(End());
        _isInHole = true;
        SkipCall();
    }

    /// <summary>At the hole the call is over, because the use key has to open the way down.</summary>
    protected override void OnFrame()
    {
        var wasAtHole = _isAtHole;
        _isAtHole = MathF.Abs(_game.Player.Position.X - hole.exitDoor.leadRoom!.Door.Position.X) < AtHole;
        if (_isAtHole && !wasAtHole) SkipCall();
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
        // The town hall does not fall while the hero follows the call.
        _game.MainTownHall?.attachedToBuilding?.integrity.isSpared = () => _game.Player is { Health: > 0 } hero && hero.Position.X > _homeEnds;
        onCall.Invoke();
        _story.Tell(call);
        StartRoutine(Ask(call));
        _holePlayerSpot.OnEnter += LastStep;
        if (_holePlayerSpot.CollidedWithObstacle) LastStep();
    }

    /// <summary>The quest appears with the call, which may have to wait for a pause in the fight.</summary>
    IEnumerator<Wait> Ask(ConversationLine[] call)
    {
        while (!_story.IsTelling(call) && !_isAtHole && !_isInHole) yield return Wait.NextFrame;
        if (_lastChiefQuestUtilities.CurrentQuest is { } quest) _questSystem.EnableQuest(quest);
        if (!_isInHole) _questSystem.QuestPointer.SetDestination(_lastChiefQuestUtilities.CurrentQuestDestination);
    }

    IEnumerator<Wait> End()
    {
        yield return Wait.RealSeconds(SecondsInHole);
        var scene = Object.Scene!;
        MainCanvas? canvas;
        // Other windows hide the canvas.
        while ((canvas = scene.Find<MainCanvas>()) is null || World.Time.IsPaused) yield return Wait.NextFrame;
        var view = scene.Create(_thanksForPlayingView, parent: canvas.Transform).Require<GameOverView>();
        DemoEnded = true;
        NoteEnd();
        view.Init(_victory is null ? null : () => Win(view));
        view.Show();
        scene.Find<PlayerInput>()?.stateManager.SwitchState("demo-end");
        World.Time.Hold(this);
        AnalyticsEvents.GameCompleted();
    }

    /// <summary>No other red moon brings the end again, and the elder has a word for it when the next day begins.</summary>
    void NoteEnd()
    {
        _progress.IsEndArmed = false;
        _questSystem.QuestPointer.SetDestination(null);
        if (_lastChiefQuestUtilities.CurrentQuest is not { } quest) return;
        _questSystem.EndQuest(quest);
        _questSystem.QuestCompleteTextBehaviour();
        _progress.Note(quest, ErrandStage.Done);
    }

    void Win(GameOverView view)
    {
        view.Object.Destroy();
        Object.Scene!.Find<PlayerInput>()?.stateManager.SwitchState("idle");
        World.Time.Release(this);
        _victory!();
    }
}
