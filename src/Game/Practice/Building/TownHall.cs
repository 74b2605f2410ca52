namespace Fenholt.Practice;

/// <summary>No enemy can hurt it. As long as it stands, more pigs can live here.</summary>
public sealed class TownHall : MannedBase
{
    const float Smaller = 0.75f;

    public int _addedCountOnLevelUp;

    /// <summary>Where the next one is built.</summary>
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

    /// <summary>Its people stay hidden in it, and still count.</summary>
    public override void LevelUp()
    {
        foreach (var recruit in Recruits) recruit.Object.SetActive(false);
        gameManager.Pigs.RecruitCount.ChangeValue(Recruits.Count);
        base.LevelUp();
        levelUpBuildZone!.OnBuildFinish += AdvanceToNextLevel;
    }

    /// <summary>They come out, and up to the places of the next hall.</summary>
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
