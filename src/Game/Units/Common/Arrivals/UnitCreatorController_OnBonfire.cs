namespace Fenholt.Units;

/// <summary>Limits how many newcomers still come to the bonfire. Each growth of the town hall allows more.</summary>
public sealed class UnitCreatorController_OnBonfire : Component
{
    public int _addedUnitsOnTownHallUpgrade;
    public int _maximumUnitsToSpawn;

    GameManager _gameMgr = null!;

    [Inject]
    void Construct(GameManager gameMgr) => _gameMgr = gameMgr;

    protected override void OnEnabled() => _gameMgr.OnNextGameStateLevel += ExpectMore;
    protected override void OnDisabled() => _gameMgr.OnNextGameStateLevel -= ExpectMore;

    /// <summary>Returns whether one more may come, and counts it.</summary>
    public bool CheckConditionsForCreation()
    {
        if (_gameMgr.Pigs.IsRecruitCapacityFull || _maximumUnitsToSpawn <= 0) return false;
        _maximumUnitsToSpawn--;
        return true;
    }

    public void IncreaseMaxCount(int addedCount) => _maximumUnitsToSpawn += addedCount;

    void ExpectMore() => IncreaseMaxCount(_addedUnitsOnTownHallUpgrade);
}

/// <summary>Brings more newcomers when its object appears.</summary>
public sealed class IncreaseUnitCreatorCount_OnEnable : Component
{
    public int _timesToIncrease = 1;
    public required UnitCreatorController_OnBonfire _unitCreatorController;

    protected override void OnEnabled() => _unitCreatorController.IncreaseMaxCount(_timesToIncrease);
}
