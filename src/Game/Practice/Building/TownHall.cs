namespace Fenholt.Practice;

/// <summary>Enemies cannot damage it. While it stands, there is room for more pigs.</summary>
public sealed class TownHall : MannedBase
{
    const float Smaller = 0.75f;

    public int _addedCountOnLevelUp;

    /// <summary>The building site of the next hall.</summary>
    public BuildZone? levelUpBuildZone;

    UnitsOnMapManageInstruments _pigs = null!;

    [Inject]
    void Construct(UserDataAccessService user) => _pigs = user.CurrentMap!.units;

    protected override void OnEnabled() => _pigs.SpareBeds += _addedCountOnLevelUp;

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _pigs.SpareBeds -= _addedCountOnLevelUp;
    }

    public override void DealDamage(float dmg) { }
    public override bool Heal(float value) => Health == MaxHealth;

    public override void Equip(UnitObject recruit)
    {
        var before = Recruits.Count;
        base.Equip(recruit);
        if (Recruits.Count > before) recruit.MultiplyModelSize(Smaller);
    }

    public override void LetGo(UnitObject pig)
    {
        base.LetGo(pig);
        if (pig.Health > 0) pig.MultiplyModelSize(1 / Smaller);
    }

    /// <summary>Hides its pigs inside during the construction. They still count as inhabitants.</summary>
    public override void LevelUp()
    {
        foreach (var recruit in Recruits) recruit.Object.SetActive(false);
        gameManager.Pigs.RecruitCount.ChangeValue(Recruits.Count);
        base.LevelUp();
        levelUpBuildZone!.OnBuildFinish += AdvanceToNextLevel;
    }

    /// <summary>Moves the pigs to the places of the new hall.</summary>
    public void AdvanceToNextLevel()
    {
        levelUpBuildZone!.OnBuildFinish -= AdvanceToNextLevel;
        var people = Recruits.ToArray();
        foreach (var recruit in people) recruit.Object.SetActive(true);
        gameManager.Pigs.RecruitCount.ChangeValue(-people.Length);
        UnEquip();
        if (levelUpBuildZone.FinishedBuilding is not TownHall next) return;
        next.Object.SetActive(true);
        foreach (var recruit in people) next.Equip(recruit);
    }
}
