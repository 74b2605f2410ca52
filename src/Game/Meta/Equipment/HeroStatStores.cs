/*
 * Copies the hero's health, damage per second and armour into the stat stores, and writes into
 * each listed item how much wearing it would change the matching stat. This happens on enabling
 * and after each equipment change, because the differences are measured against what the hero
 * wears now. Without a hero nothing is subscribed or filled.
 */
namespace Fenholt.Meta;

/// <summary>Fills the stats of an inventory screen, and calculates how each piece of equipment would change them.</summary>
public sealed class HeroStatStores : Component
{
    public string heroID = DataStrings.Hero.Warrior;
    public required PlayerStatStore health;

    /// <summary>Damage per second, so that slow and quick weapons are comparable.</summary>
    public required PlayerStatStore attackPower;
    public required PlayerStatStore defence;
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
        // The hero is not null here: OnEnabled calls and subscribes this method only after its
        // null check.
        var stats = _hero!.stats;
        Show(health, stats.maxhealth);
        // attack_speed is a time between hits, hence the division: 30 damage at 1.5 seconds make
        // 20 per second.
        Show(attackPower, stats.damage / stats.attack_speed);
        Show(defence, stats.armorSum);
        // Each listed item needs a PlayerStatChange among its functions, or First throws. The
        // value is a difference: a weapon of 25 per second against the current 20 gives 5, a
        // weaker one a negative number. Items without usable weapon or armour data get 0.
        foreach (var item in items)
            item.functions.OfType<PlayerStatChange>().First().value = InvItemComposed.CreateItemWithConfigDataFromDefault(item, _data).itemDataConfig switch
            {
                WeaponItemDataConfigAccessor { combat_params: { } weapon } =>
                    DamageEachSecond(weapon) - stats.damage / stats.attack_speed,
                ArmourItemDataConfigAccessor piece => ProtectionWith(piece) - stats.armorSum,
                _ => 0,
            };
    }

    float DamageEachSecond(CombatParamsDataAccessor weapon) =>
        _hero!.DamageWith(weapon.damage, DamageModifierController.GetDamageTypeFromString(weapon.type)) / _hero.SecondsBetweenHits(weapon.attack_speed);

    /// <summary>The total of all armour, with this piece instead of the one of the same kind.</summary>
    float ProtectionWith(ArmourItemDataConfigAccessor piece)
    {
        var armour = _hero!.equipment.ArmourWith(piece);
        // One piece can turn a matching set into a mixed one, which scales the whole sum, so a
        // piece with more armour can still give a negative difference.
        var share = HeroDataAccessor.Equipment.IsMixed(armour) ? HeroDataAccessor.UnmatchingArmorShare : 1;
        return armour.Sum(piece => _hero.ProtectionOf(piece.armor.value, HeroDataAccessor.Equipment.TypeOf(piece))) * share;
    }

    static void Show(PlayerStatStore stat, float value)
    {
        stat.BaseValue = value;
        // Passes the negated modifier, such as -5 for a modifier of 5, to cancel it against the
        // new base value.
        stat.ChangeValue(-stat.modifierValue);
    }
}
