namespace Fenholt.Places;

/// <summary>All vampires are dead, and the crypt stays quiet for some days. The first time, the vampire lord appears.</summary>
public sealed class DungeonInActiveState : State, IHears<WinRulePassedEvent>
{
    public DungeonSleepState _dungeonSleepState = null!;
    public required VampireDungeon_LockedUnitController lockedUnitController;
    public required DraculaAppearence _draculaAppearence;
    public required LastQuestDialogueController _lastQuestController;
    public required VampireDungeonContext _dungeonContext;
    public required ZombieSpawner _zombieSpawner;

    /// <summary>Sends the guards at the entrance. Disabled while the crypt is quiet.</summary>
    public required WaveMaster _entranceSpawner;
    public int _daysToWait;
    public DungeonEnvironmentController _environment = null!;

    /// <summary>Raised with true when the crypt becomes quiet, and with false when the vampires return.</summary>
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
    void Construct(DayNightCycle dayCycle, UserDataAccessService data, DayMemory memory, GameEventBus eventBus)
    {
        (_dayCycle, _progress, _memory) = (dayCycle, new(data), memory);
        eventBus.Register(this);
    }

    /// <summary>Without the end of the visit, the dead vampires would be back on the next day.</summary>
    public void OnEvent(WinRulePassedEvent win) => _draculaAppearence.CutShort();

    protected override void OnCreated() => _bloodMoonController = Object.Scene!.Find<BloodMoonController>();

    /// <summary>Keeps the crypt quiet when the player returns to the day. If he left during the vampire lord's visit, it is repeated.</summary>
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
            // The vampire lord announces the blood moon first.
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

    /// <summary>Reminds the player of the caged pig, which cannot be seen from the coffins.</summary>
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
