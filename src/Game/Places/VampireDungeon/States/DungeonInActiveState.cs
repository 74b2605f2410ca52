namespace Fenholt.Places;

/// <summary>Quiet for some days. The first time, their lord comes to see who it was.</summary>
public sealed class DungeonInActiveState : State
{
    public DungeonSleepState _dungeonSleepState = null!;
    public required VampireDungeon_LockedUnitController lockedUnitController;
    public required DraculaAppearence _draculaAppearence;
    public required LastQuestDialogueController _lastQuestController;
    public required VampireDungeonContext _dungeonContext;
    public required ZombieSpawner _zombieSpawner;

    /// <summary>Sends those who keep watch at the door, while there is somebody to watch over.</summary>
    public required WaveMaster _entranceSpawner;
    public int _daysToWait;
    public DungeonEnvironmentController _environment = null!;

    /// <summary>Whether anybody sleeps here, whenever that changes.</summary>
    public readonly SceneEvent<bool> onQuiet = [];

    readonly Timer _waitTimer = new();
    float _timeToWait;
    bool _vampiresDisabled;
    BloodMoonController? _bloodMoonController;
    DayNightCycle _dayCycle = null!;
    StoryProgress _progress = null!;
    DayMemory _memory = null!;
    bool _lordHasCome;

    [Inject]
    void Construct(DayNightCycle dayCycle, UserDataAccessService data, DayMemory memory) =>
        (_dayCycle, _progress, _memory) = (dayCycle, new(data), memory);

    protected override void OnCreated() => _bloodMoonController = Object.Scene!.Find<BloodMoonController>();

    /// <summary>Whoever has been staked today stays so. If the hero has left their lord in the middle of a sentence, he comes once more.</summary>
    protected override void OnFirstRun()
    {
        var mind = Require<StateManager>();
        if (_memory.Recall("quiet crypt", () => [mind.CurrentState == this ? 1 : 0]) is not [> 0]) return;
        _dungeonContext.TriggerZone.SetActive(false);
        _environment.SetShut(false);
        mind.SwitchState(this);
    }

    public override void RunOnStart()
    {
        if (!_lordHasCome && !_progress.IsHuntOver)
        {
            _lordHasCome = true;
            _draculaAppearence.AppearDracula();
            // Not before he has announced it.
            _draculaAppearence.AddCallBackOnEnd(SetBloodMoonToNextNight);
            _draculaAppearence.AddCallBackOnEnd(_lastQuestController.StartDialogueOnDraculaDissapear);
            _draculaAppearence.AddCallBackOnEnd(RememberPrisoner);
            _draculaAppearence.AddCallBackOnEnd(() => onQuiet.Invoke(true));
        }
        else onQuiet.Invoke(true);
        _waitTimer.Start();
        _timeToWait = _dayCycle.FromPlayToRealTime(new DayTime(_daysToWait, 0, 0, 0).ToSec(ignoreDays: false));
        _zombieSpawner.KillZombies();
        _entranceSpawner.Enabled = false;
        lockedUnitController.EnableFreeing();
    }

    public override State RunCurrentState()
    {
        _waitTimer.Evaluate(World.Time.Delta);
        if (!_dungeonContext.PlayerInside && !_vampiresDisabled)
        {
            _vampiresDisabled = true;
            foreach (var vampire in _dungeonContext.VampiresGO) vampire.SetActive(false);
        }
        if (_waitTimer.ElapsedTime < _timeToWait) return this;
        _vampiresDisabled = false;
        return _dungeonSleepState;
    }

    public override void RunOnExit()
    {
        _waitTimer.Stop();
        _entranceSpawner.Enabled = true;
        onQuiet.Invoke(false);
    }

    /// <summary>From the coffins nobody sees him.</summary>
    void RememberPrisoner()
    {
        if (!lockedUnitController.UnitFreed) Aside.Say(this, Phrase.Of("hero.cage-open"));
    }

    void SetBloodMoonToNextNight()
    {
        if (_bloodMoonController is null || _dayCycle.CurrentPhase == DayPhase.Default) return;
        var isDark = _dayCycle.IsDark;
        _bloodMoonController.SetBloodMoonNight(_progress.MoveRedMoon(isDark));
    }
}
