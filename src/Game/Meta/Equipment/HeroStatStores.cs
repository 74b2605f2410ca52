namespace Fenholt.Meta;

/// <summary>Fills the stats that an inventory screen shows, and finds out what each piece of gear would make of them.</summary>
public sealed class HeroStatStores : Component
{
    public string heroID = "warrior";
    public PlayerStatStore health = null!;
    public PlayerStatStore attackPower = null!;
    public PlayerStatStore defence = null!;
    public EquippableItem[] items = [];

    UserDataAccessService _data = null!;
    HeroDataAccessor? _hero;

    [Inject]
    void Construct(UserDataAccessService data) => _data = data;

    protected override void OnEnabled()
    {
        _hero = _data.progress.getHero(heroID);
        if (_hero is null) return;
        _hero.equipment.onChange += Refresh;
        Refresh();
    }

    protected override void OnDisabled()
    {
        if (_hero is not null) _hero.equipment.onChange -= Refresh;
    }

    void Refresh()
    {
        var stats = _hero!.stats;
        Show(health, stats.maxhealth);
        Show(attackPower, stats.damage);
        Show(defence, stats.armorSum);
        var (damage, armour) = (_hero.rawEquipmentStats.damage, Protection(_hero.equipment.equippedArmour));
        foreach (var item in items)
        {
            var change = item.functions.OfType<PlayerStatChange>().First();
            change.value = InvItemComposed.CreateItemWithConfigDataFromDefault(item, _data).itemDataConfig switch
            {
                // Talents count for the new gear as they do for the old.
                WeaponItemDataConfigAccessor weapon => (weapon.combat_params.damage - damage) * stats.damage / damage,
                ArmourItemDataConfigAccessor piece => (Protection(With(piece)) - armour) * (armour > 0 ? stats.armorSum / armour : 1),
                _ => 0,
            };
        }
    }

    /// <summary>The armour with this piece in the place of the one worn there.</summary>
    IEnumerable<ArmourItemDataConfigAccessor> With(ArmourItemDataConfigAccessor piece) =>
        _hero!.equipment.equippedArmour.Where(worn => worn.type != piece.type).Append(piece);

    static float Protection(IEnumerable<ArmourItemDataConfigAccessor> pieces)
    {
        var armour = pieces.Select(static piece => piece.armor).ToArray();
        var share = armour.Select(static armor => armor.type).Distinct().Count() > 1 ? HeroDataAccessor.UnmatchingArmorShare : 1;
        return armour.Sum(static armor => armor.value) * share;
    }

    static void Show(PlayerStatStore stat, float value)
    {
        stat.baseValue = value;
        stat.ChangeValue(-stat.modifierValue);
    }
}
