/*
 * Shows how to change and read a hero's talents, perks, gear and temporary talents, always for the
 * warrior or for one fixed set. Permanent talents are set on the hero's own record, whereas perks
 * and temporary talents go through the progress module of the set. The saved data must therefore
 * contain that hero and that set.
 */
using static Fenholt.Data.DataStrings;

namespace Fenholt.Developer;

public sealed class HeroStatsUpgradesGetExample : DataExample
{
    [ButtonMethod("Raise the first talent")]
    public void DoSomething()
    {
        var talent = Data.configs.getStatUpgradeConfigs()[0];
        var talents = Data.progress.getHero(DataStrings.Hero.Warrior)!.hero_stats_upgrades;
        // The new level and the config of that same level are stored together: from level 2, both
        // are for level 3.
        var level = talents.getTalentLevel(talent.id) + 1;
        talents.setTalentLevel(talent.id, level, talent.getLevelConfig(level));
    }
}

public sealed class WorkingWithHeroDataExample : DataExample
{
    [ButtonMethod("Log what the hero wears")]
    public void doSomething()
    {
        var hero = new HeroEquipmentDataBridge(Data, DataStrings.Hero.Warrior);
        if (!hero.isValid) Log.Error("Hero does not exist");
        foreach (var item in hero.getEquippedItems())
        {
            // An item without an id, or with an id that the configs do not know, ends up as
            // "something else".
            var kind = Data.configs.getItemConfigData(item.item_id ?? "")?.type switch
            {
                Items.Types.weapon => "a weapon", Items.Types.bracers or Items.Types.armour or Items.Types.helmet => "armour", _ => "something else",
            };
            Log.Info($"{item.item_id} is {kind}");
        }
    }
}

public sealed class WorkingWithPerksExample : DataExample
{
    [ButtonMethod("Give the hero a perk")]
    public void DoSomething()
    {
        if (Data.configs.getPerk("canister") is not { } perk)
        {
            Log.Error("Perk id is incorrect. Perk not found");
            return;
        }
        // The perk is applied through the set, but the line below reads its id from the hero.
        Data.progress.getSetProgressStateModule("map-1", "set-1")!.ApplyPerk(perk, PerkTargetType.Hero, DataStrings.Hero.Warrior);
        Log.Info($"He has {string.Join(", ", Data.progress.getHero(DataStrings.Hero.Warrior)!.hero_stats_upgrades.appliedPerksIds)}");
    }

    [ButtonMethod("Take the hero's perks")]
    public void TakePerks()
    {
        // Walks through the configs instead of the hero's applied ids, so that those can shrink
        // during the loop.
        foreach (var perk in Data.configs.getPerks())
            if (Data.progress.getHero(DataStrings.Hero.Warrior)!.hero_stats_upgrades.appliedPerksIds.Contains(perk.id))
                Data.progress.getSetProgressStateModule("map-1", "set-1")!.RemovePerk(perk, PerkTargetType.Hero, DataStrings.Hero.Warrior);
    }

    [ButtonMethod("Apply the set's perks again")]
    public void ApplyAgain() => Data.progress.getSetProgressStateModule("map-1", "set-1")!.RecalculateAll();
}

public sealed class WorkingWithTempTalentsExample : DataExample
{
    /// <summary>
    /// Giving and taking share these values, so the second button removes just what the first one
    /// applied.
    /// </summary>
    const string Id = "choppingDMG", Quality = "green";

    /// <summary>
    /// Looked up at each use, so no old module is kept between presses.
    /// </summary>
    SetProgressStateModule Set => Data.progress.getSetProgressStateModule("map-1", "set-1")!;

    [ButtonMethod("Give the hero a talent for this set")]
    public void DoSomething()
    {
        if (Find() is { } talent) Set.applyTempTalent(talent, Quality, Id);
    }

    [ButtonMethod("Take that talent")]
    public void TakeTalent()
    {
        if (Find() is { } talent) Set.removeTempTalent(talent, Quality, Id);
    }

    /// <summary>
    /// Gets the bonus in two steps, the talent by its id and then its quality. If either is
    /// missing, it logs which one and returns null, and the callers do nothing.
    /// </summary>
    TempStatUpgradeQualityConfgAccessor? Find()
    {
        if (Array.Find(Data.configs.getTempStatUpgradeConfigs(), static talent => talent.id == Id) is not { } talent)
            Log.Error("temp_talent id is incorrect. Talent not found");
        else if (!talent.qualities.TryGetValue(Quality, out var bonus))
            Log.Error("temp_talent quality id is incorrect. Talent quality not found");
        else return bonus;
        return null;
    }
}
