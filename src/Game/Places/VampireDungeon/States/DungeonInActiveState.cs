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

    readonly Timer _waitTimer = new();
    float _timeToWait;
    bool _vampiresDisabled;
    BloodMoonController? _bloodMoonController;
    DayNightCycle _dayCycle = null!;
    StoryProgress _progress = null!;
    bool _lordHasCome;

    [Inject]
    void Construct(DayNightCycle dayCycle, UserDataAccessService data) => (_dayCycle, _progress) = (dayCycle, new(data));

    protected override void OnCreated() => _bloodMoonController = Object.Scene!.Find<BloodMoonController>();

    public override void RunOnStart()
    {
        if (!_lordHasCome && !_progress.IsHuntOver)
        {
            _lordHasCome = true;
            _draculaAppearence.AppearDracula();
            // Not before he has announced it.
            _draculaAppearence.AddCallBackOnEnd(SetBloodMoonToNextNight);
            _draculaAppearence.AddCallBackOnEnd(_lastQuestController.StartDialogueOnDraculaDissapear);
        }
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
    }

    void SetBloodMoonToNextNight()
    {
        if (_bloodMoonController is null || _dayCycle.CurrentPhase == DayPhase.Default) return;
        var isDark = _dayCycle.IsDark;
        _bloodMoonController.SetBloodMoonNight(_progress.MoveRedMoon(isDark));
    }
}
