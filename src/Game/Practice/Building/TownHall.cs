namespace Fenholt.Practice;

/// <summary>No enemy can hurt it. As long as it stands, more pigs can live here.</summary>
public sealed class TownHall : MannedBase
{
    public int _addedCountOnLevelUp;

    UnitsOnMapManageInstruments _pigs = null!;

    [Inject]
    void Construct(UserDataAccessService user) => _pigs = user.CurrentMap!.units;

    protected override void OnEnabled() => _pigs.SpareBeds += _addedCountOnLevelUp;
    protected override void OnDisabled() => _pigs.SpareBeds -= _addedCountOnLevelUp;

    public override void DealDamage(float dmg) { }
    public override bool Heal(float value) => Health == MaxHealth;

    /// <summary>Its people stay hidden in it, and still count.</summary>
    public override void LevelUp()
    {
        foreach (var recruit in Recruits) recruit.Object.SetActive(false);
        gameManager.currentRecruitCount.ChangeValue(Recruits.Count);
        base.LevelUp();
        PlacesCapacity = 0;
        CanEquipRecruits = false;
    }
}
