namespace Fenholt.Units;

/// <summary>How many newcomers may still come to the fire. A larger town hall is heard of further away.</summary>
public sealed class UnitCreatorController_OnBonfire : Component
{
    public int _addedUnitsOnTownHallUpgrade;
    public int _maximumUnitsToSpawn;

    GameManager _gameMgr = null!;

    [Inject]
    void Construct(GameManager gameMgr) => _gameMgr = gameMgr;

    protected override void OnEnabled() => _gameMgr.OnNextGameStateLevel += ExpectMore;
    protected override void OnDisabled() => _gameMgr.OnNextGameStateLevel -= ExpectMore;

    /// <summary>Whether one more may come; if so, he is counted.</summary>
    public bool CheckConditionsForCreation()
    {
        if (_gameMgr.Pigs.IsRecruitCapacityFull || _maximumUnitsToSpawn <= 0) return false;
        _maximumUnitsToSpawn--;
        return true;
    }

    public void IncreaseMaxCount(int addedCount) => _maximumUnitsToSpawn += addedCount;

    void ExpectMore() => IncreaseMaxCount(_addedUnitsOnTownHallUpgrade);
}

/// <summary>Whoever sees this from afar comes nearer.</summary>
public sealed class IncreaseUnitCreatorCount_OnEnable : Component
{
    public int _timesToIncrease = 1;
    public required UnitCreatorController_OnBonfire _unitCreatorController;

    protected override void OnEnabled() => _unitCreatorController.IncreaseMaxCount(_timesToIncrease);
}
