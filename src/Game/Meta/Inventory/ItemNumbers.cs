/*
 * Looks up the balance values of an item and writes them to one of two sets of labels. Armour goes
 * to SetArmourStats, and other items that have values, supplies included, go to SetWeaponStats.
 * Without values, only the armour warning is updated. Both setters take the name from NameOf.
 */
namespace Fenholt.Meta;

/// <summary>Shows the name, description and values of an item.</summary>
public sealed class ItemNumbers
{
    public required InventoryWeaponTextGUI textWeapon { get; init; }
    public required InventoryArmourTextGUI textArmour { get; init; }
    public required Image armourIcon { get; init; }
    public string lightArmour { get; init; } = "icons/vest";
    public string middleArmour { get; init; } = "icons/mail";
    public string heavyArmour { get; init; } = "icons/breastplate";

    public void DisplayItemParameters(UserDataAccessService data, Item item)
    {
        var accessor = InvItemComposed.CreateItemWithConfigDataFromDefault(item, data).itemDataConfig;
        // Tests the chosen hero's armour combined with this piece; for anything but armour the
        // warning is cleared.
        var isMixed = accessor is ArmourItemDataConfigAccessor piece
            && HeroDataAccessor.Equipment.IsMixed(data.progress.getCurrentChoosedHero()!.equipment.ArmourWith(piece));
        textArmour.warning?.Phrase = isMixed ? Phrase.Of("bag.mixed-weights") : Phrase.Empty;
        var config = accessor?.data;
        // The cast below gives null for values that are neither armour nor weapon; the weapon
        // labels then show just name, picture and description.
        if (config is ArmourItemDataConfig armour) SetArmourStats(armour, item);
        else if (config is not null) SetWeaponStats(config as WeaponItemDataConfig, item);
    }

    public void SetWeaponStats(WeaponItemDataConfig? stats, Item item)
    {
        textWeapon.Name.Phrase = NameOf(item.itemID);
        textWeapon.image.Picture = item.image;
        textWeapon.about.Phrase = item.about;
        var fights = item.itemType != SlotType.Expendable && stats?.combat_params is not null;
        // Hides the rows before the early return, so a supply does not show the numbers of the
        // weapon viewed before it.
        textWeapon.numbers.SetActive(fights);
        if (!fights || stats?.combat_params is not { } combat) return;
        textWeapon.damage.Phrase = Decimals.Write(combat.damage);
        textWeapon.damageType.Phrase = combat.type is null ? Phrase.Empty : Phrase.Of($"damage-type.{combat.type}");
        textWeapon.criticalDamage.Phrase = Decimals.Write(combat.crit_dmg);
        // The chance is a fraction: 0.25 is shown as 25%.
        textWeapon.criticalChance.Phrase = Decimals.Write(combat.crit_chance * 100) + "%";
        // Scaled down by 1000 for display, so 2000 is shown as 2.
        textWeapon.attackSpeed.Phrase = Decimals.Write(combat.attack_speed / 1000);
        textWeapon.attackRange.Phrase = Decimals.Write(combat.range);
    }

    public void SetArmourStats(ArmourItemDataConfig stats, Item item)
    {
        textArmour.Name.Phrase = NameOf(item.itemID);
        textArmour.image.Picture = item.image;
        textArmour.armour.Phrase = Decimals.Write(stats.armor?.value ?? 0);
        textArmour.armourType.Phrase = stats.armor?.type is { } weight ? Phrase.Of($"armor-type.{weight}") : Phrase.Empty;
        // An unknown or missing weight keeps the current picture.
        armourIcon.Picture = stats.armor?.type switch
        {
            "light" => lightArmour,
            "middle" => middleArmour,
            "heavy" => heavyArmour,
            _ => armourIcon.Picture,
        };
    }

    public static Phrase NameOf(string item) => Phrase.Of($"item.{item}").Or(StringFormat(item));

    /// <summary>Turns the id "iron_sword-2" into the name Iron Sword.</summary>
    public static string StringFormat(string name)
    {
        var number = name.LastIndexOf('-');
        // Cuts the suffix only if one or more digits, and nothing else, follow the last hyphen:
        // "axe-12" becomes Axe, while "axe-mk2" becomes Axe Mk2.
        if (number >= 0 && number < name.Length - 1 && name.AsSpan(number + 1).IndexOfAnyExceptInRange('0', '9') < 0) name = name[..number];
        // Two separators in a row give an empty word, which is passed through because it has no
        // first letter to raise.
        return string.Join(
            ' ',
            name.Split('_', '-', ' ').Select(static word => word.Length == 0 ? word : char.ToUpperInvariant(word[0]) + word[1..].ToLowerInvariant()));
    }
}
