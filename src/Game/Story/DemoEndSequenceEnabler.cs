namespace Fenholt.Story;

/// <summary>
/// Leads the player through the end of the story. Sleeps until the vampires are hunted down; then the next red moon
/// starts it.
/// </summary>
public sealed class DemoEndSequenceEnabler : Component
{
    const float SecondsInHole = 2, AtHole = 5;

    /// <summary>Seconds, for a hero who does not run.</summary>
    const double WayHome = 30;

    public required Template _thanksForPlayingView;

    /// <summary>Down in the hole.</summary>
    public required LightWeightSpotRange _holePlayerSpot;

    /// <summary>Whoever is further to the right is on his way.</summary>
    public required float _homeEnds;

    /// <summary>The call has come.</summary>
    public readonly SceneEvent onCall = [];

    /// <summary>Whoever fights there has no time for a last word.</summary>
    public required HoleDungeonController hole;
    public required DraculaAppearence lord;
    public ConversationLine[] _conversationLines_Chief = [];

    /// <summary>What he says instead when nobody is left to fight.</summary>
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
    double _expectedAt = double.PositiveInfinity;

    public bool DemoEnded { get; private set; }

    [Inject]
    void Construct(QuestSystem questSystem, StoryTeller story, UserDataAccessService data, GameManager game) =>
        (_questSystem, _story, _progress, _game) = (questSystem, story, new(data), game);

    public void EnableLastDemoSequence() => _waiting = Delay(_secondsBeforeLastQuestStart, () => LeadToEnd(_conversationLines_Chief));

    /// <summary>Nobody is left to fight, but the hero has not been down there: his victory comes afterwards.</summary>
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

    /// <summary>No other red moon brings it again, and on the next day the elder has a word for it.</summary>
    public void NoteEnd()
    {
        _progress.IsEndArmed = false;
        if (_lastChiefQuestUtilities.CurrentQuest is { } quest) _progress.Note(quest, ErrandStage.Done);
    }

    public void LastStep()
    {
        if (!_isInHole) StartRoutine(End());
        _isInHole = true;
        SkipCall();
    }

    /// <summary>Whoever comes there need not be sent any more, and wants the key to go down.</summary>
    protected override void OnFrame()
    {
        var wasAtHole = _isAtHole;
        _isAtHole = MathF.Abs(_game.Player.Position.X - hole.exitDoor.leadRoom!.Door.Position.X) < AtHole;
        if (_isAtHole && !wasAtHole) SkipCall();
    }

    protected override void OnDisabled() => _holePlayerSpot.OnEnter -= LastStep;

    /// <summary>
    /// Whoever has been called away does not lose his village behind his back, neither below nor on the way there and back.
    /// And no wall falls into the lord's last word.
    /// </summary>
    void SpareVillage()
    {
        _game.MainTownHall?.attachedToBuilding?.integrity.isSpared = () =>
            _game.Player is { Health: > 0 } hero && hero.Position.X > _homeEnds && World.Time.Now < _expectedAt;
        foreach (var wall in Object.Scene!.FindAll<BuildingBarricade>()) wall.integrity.isSpared = () => _isInHole && !DemoEnded;
    }

    /// <summary>Whoever has gathered at the spared town hall flees with his lord: nobody comes home to a fight that is lost already.</summary>
    void LiftSiege()
    {
        var besiegers = Object.Scene!.FindAll<Enemy>().Where(enemy => enemy.Health > 0 && MathF.Abs(enemy.Position.X) < _homeEnds);
        foreach (var enemy in besiegers.ToArray()) enemy.ReceiveDamage(enemy.Health, DamageType.Natural);
    }

    void SkipCall()
    {
        _story.Skip(_conversationLines_Chief);
        _story.Skip(_linesAfterFight);
    }

    void LeadToEnd(ConversationLine[] call)
    {
        Transform.Children[0].Object.SetActive(true);
        hole.Postpone();
        SpareVillage();
        onCall.Invoke();
        _story.Tell(call);
        StartRoutine(Ask(call));
        _holePlayerSpot.OnEnter += LastStep;
        if (_holePlayerSpot.CollidedWithObstacle) LastStep();
    }

    /// <summary>In the middle of a fight the words have to wait, and without them nobody knows what for.</summary>
    IEnumerator<Wait> Ask(ConversationLine[] call)
    {
        while (!_story.IsTelling(call) && !_isAtHole && !_isInHole) yield return Wait.NextFrame;
        if (_lastChiefQuestUtilities.CurrentQuest is { } quest) _questSystem.EnableQuest(quest);
        if (!_isInHole) _questSystem.QuestPointer.SetDestination(_lastChiefQuestUtilities.CurrentQuestDestination);
    }

    IEnumerator<Wait> End()
    {
        while (hole.IsActive || !_holePlayerSpot.CollidedWithObstacle) yield return Wait.NextFrame;
        _questSystem.QuestPointer.SetDestination(null);
        // Whoever goes on turning pages stays for the farewell.
        UseKey.Open(this, static () => { });
        yield return Wait.For(StartRoutine(lord.Appear()));
        LiftSiege();
        hole.Abandon();
        _questSystem.QuestCompleteTextBehaviour();
        yield return Wait.RealSeconds(SecondsInHole);
        var scene = Object.Scene!;
        MainCanvas? canvas;
        // Behind an open window there is no room.
        while ((canvas = scene.Find<MainCanvas>()) is null || World.Time.IsPaused) yield return Wait.NextFrame;
        var view = scene.Create(_thanksForPlayingView, parent: canvas.Transform).Require<GameOverView>();
        DemoEnded = true;
        NoteEnd();
        view.Init(playOn: () => GoOn(view), mayLeave: _victory is null);
        view.Show();
        UseKey.Close(this);
        scene.Find<PlayerInput>()?.stateManager.SwitchState("demo-end");
        World.Time.Hold(this);
        AnalyticsEvents.GameCompleted();
    }

    /// <summary>The night is still there, and whatever has called the hero away from it is not.</summary>
    void GoOn(GameOverView view)
    {
        view.Object.Destroy();
        Object.Scene!.Find<PlayerInput>()?.stateManager.SwitchState("idle");
        World.Time.Release(this);
        _expectedAt = World.Time.Now + WayHome;
        Object.SetActive(false);
        _victory?.Invoke();
    }
}
