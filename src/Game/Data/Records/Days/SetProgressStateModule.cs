/*
 * Keeps two places in step: the set's progress, which remembers perks and talents, and the hero's
 * stat upgrades, where they take effect. Perks go to the hero with the given id, temporary talents
 * to the hero who is chosen at that moment. RecalculateAll goes the other way and applies the
 * remembered perks to the heroes again.
 */
using static Fenholt.Data.DataStrings;

namespace Fenholt.Data;

/// <summary>Applies perks and temporary talents to the hero and records them in the set.</summary>
public sealed class SetProgressStateModule(SetDataAccessor set, UserDataAccessService accessService)
{
    /// <returns>False if the target already has this perk. Then nothing changes.</returns>
    public bool ApplyPerk(PerkDataAccessor perk, PerkTargetType targetType, string targetID)
    {
        // Recording comes first because it detects duplicates, which keeps the stats from being
        // raised twice. The type is stored as its enum name, so that RecalculatePerks can parse
        // it.
        if (!set.progress.applyPerk(perk, $"{targetType}", targetID)) return false;
        ApplyPerkStatsToTarget(perk, targetType, targetID);
        return true;
    }

    public void RemovePerk(PerkDataAccessor perk, PerkTargetType targetType, string targetID)
    {
        set.progress.removePerk(perk, $"{targetType}", targetID);
        RemovePerkStatsFromTarget(perk, targetType, targetID);
    }

    /// <summary>
    /// Leaves the set's record alone. RecalculatePerks depends on this, as it calls the method
    /// while it loops over the recorded perks.
    /// </summary>
    public void ApplyPerkStatsToTarget(PerkDataAccessor perk, PerkTargetType targetType, string targetID) =>
        FindHero(targetType, targetID)?.hero_stats_upgrades.applyPerk(perk);

    public void RemovePerkStatsFromTarget(PerkDataAccessor perk, PerkTargetType targetType, string targetID) =>
        FindHero(targetType, targetID)?.hero_stats_upgrades.removePerk(perk);

    /// <summary>Applies all perks of the set again, for heroes that have lost them.</summary>
    public void RecalculateAll() => RecalculatePerks();

    void RecalculatePerks()
    {
        foreach (var applied in set.progress.appliedPerks)
        {
            // A faulty entry is logged and skipped, so the remaining perks are still applied.
            if (accessService.configs.getPerk(applied.perk_id ?? "") is not { } perk) Log.Error("Perk id is incorrect");
            else if (!Enum.TryParse<PerkTargetType>(applied.perk_target_type, out var type)) Log.Error("Target type is incorrect");
            else ApplyPerkStatsToTarget(perk, type, applied.perk_target_id ?? "");
        }
    }

    public void applyTempTalent(TempStatUpgradeQualityConfgAccessor talent, string quality, string parameterID)
    {
        // Without a chosen hero, neither the stats nor the record change, so both still agree.
        if (ChosenHero() is not { } hero) return;
        hero.hero_stats_upgrades.applyTempTalent(talent, quality, parameterID);
        set.progress.applyTempTalent(quality, parameterID);
    }

    /// <summary>
    /// Looks up the hero who is chosen now, so a talent has to be removed before another hero is
    /// chosen.
    /// </summary>
    public void removeTempTalent(TempStatUpgradeQualityConfgAccessor talent, string quality, string parameterID)
    {
        if (ChosenHero() is not { } hero) return;
        hero.hero_stats_upgrades.removeTempTalent(talent, quality, parameterID);
        set.progress.removeTempTalent(quality, parameterID);
    }

    HeroDataAccessor? FindHero(PerkTargetType targetType, string targetID)
    {
        // Other targets have no hero stats, so null is a normal result for them and is not logged.
        // An unknown hero id is logged.
        if (targetType != PerkTargetType.Hero) return null;
        var hero = accessService.progress.getHero(targetID);
        if (hero is null) Log.Error($"Hero \"{targetID}\" not found");
        return hero;
    }

    HeroDataAccessor? ChosenHero()
    {
        var hero = accessService.progress.getCurrentChoosedHero();
        if (hero is null) Log.Error($"Hero \"{accessService.choosedHeroId}\" by id from set.progress.hero_to_play_id not found");
        return hero;
    }
}
