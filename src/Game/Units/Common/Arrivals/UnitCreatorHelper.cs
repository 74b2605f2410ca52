namespace Fenholt.Units;

/// <summary>Each day a newcomer sits down by the fire and waits for the hero's call. Another one comes whenever the town hall has grown.</summary>
public sealed class UnitCreatorHelper : Component
{
    const float SecondsOnTheRoad = 5;
    const string Newcomer = "newcomer";

    /// <summary>A factor of the distance to the edge of the view.</summary>
    const float OutOfSight = 1.2f;

    public string unitType = "";
    public StayPoint[] _unitsDestination = [];
    public bool _TryToMakeUnitSit = true;
    public required UnitCreatorController_OnBonfire _unitCreatorController;
    public float _outOfScreenXPosition = 20;

    GameManager _gameManager = null!;
    UnitsGlobalManager _units = null!;
    UserDataAccessService _userData = null!;
    DayMemory _memory = null!;
    bool _hasTried;
    int _onRoad;

    [Inject]
    void Construct(GameManager gameManager, UnitsGlobalManager units, UserDataAccessService userData, DayMemory memory) =>
        (_gameManager, _units, _userData, _memory) = (gameManager, units, userData, memory);

    protected override void OnFirstRun()
    {
        _gameManager.OnNextGameStateLevel += TryCreateAndSetUnit;
        var kept = _memory.Recall(Newcomer, () => [_hasTried ? 1 : 0, _onRoad]);
        if (kept is [_, var late])
            for (var i = 0; i < late && i < _unitsDestination.Length; i++)
            {
                _unitCreatorController.IncreaseMaxCount(1);
                TryCreateAndSetUnit();
            }
        // A newcomer that found no room in the morning does not come after a reload either.
        _hasTried = kept is [> 0, ..];
        if (_hasTried || _userData.progress.CurrentTry is not { day_num: > 0 }) return;
        // The buildings must be restored first, because they provide the room.
        Delay(SecondsOnTheRoad, () =>
        {
            _hasTried = true;
            CreateUnit();
        });
    }

    protected override void OnDestroyed() => _gameManager.OnNextGameStateLevel -= TryCreateAndSetUnit;

    public void TryCreateAndSetUnit()
    {
        _onRoad++;
        Delay(SecondsOnTheRoad, () =>
        {
            _onRoad--;
            CreateUnit();
        });
    }

    void CreateUnit()
    {
        if (Array.FindIndex(_unitsDestination, static seat => !seat.Occupied) is not (>= 0 and var place)
            || !_unitCreatorController.CheckConditionsForCreation())
            return;
        var (seat, hero) = (_unitsDestination[place], _gameManager.Player.Position.X);
        var isSeen = MathF.Abs(hero - Position.X) <= OutOfSight * _outOfScreenXPosition;
        var edge = place < _unitsDestination.Length / 2 ? hero - _outOfScreenXPosition : hero + _outOfScreenXPosition;
        if (_units.spawner.CreateAndSpawnUnit(unitType, isSeen ? edge + place : seat.Position.X) is not { } unit) return;
        var newcomer = unit.Object.Add<UnitObject_Inactive>();
        newcomer.Init(unit);
        newcomer.TrySitOnEnd = _TryToMakeUnitSit;
        newcomer.SetDestination(seat.Transform);
        newcomer.SetStayPoint(seat);
        if (!isSeen && _TryToMakeUnitSit) newcomer.TrySit();
    }
}
