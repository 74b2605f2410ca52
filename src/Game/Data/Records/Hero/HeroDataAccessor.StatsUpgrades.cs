/*
 * Changes the three learned sources of a hero's bonuses: talents, perks and temporary talents. For
 * each it keeps two things in step: what was applied (ids, levels or counts) and the sum per stat
 * that HeroDataAccessor calculates with. Talent sums are stored and overwritten, while the sums of
 * perks and temporary talents start at 0 and are rebuilt by the constructor from what was applied.
 * The methods named ApplyOnly change just the sums; the other changes end with RecalculateStats.
 */
namespace Fenholt.Data;

public sealed partial class HeroDataAccessor
{
    /// <summary>The permanent talents, and the perks and temporary talents of the current set.</summary>
    public sealed class StatsUpgrades
    {
        readonly HeroDataAccessor _hero;

        internal StatsUpgrades(HeroDataAccessor hero)
        {
            _hero = hero;
            heroData.hero_talents_upgrades_levels ??= [];
            // Only the sums are filled here. applyPerk would add the ids to the list again while
            // it is being read. An id without a config gives no bonus but stays in the list.
            foreach (var id in heroData.applied_perks_ids!)
                if (hero._dataAccess.configs.getPerk(id) is { } perk)
                    ApplyOnlyPerkStats(perk);
            foreach (var (key, count) in appliedTempTalentsIds)
                RestoreTempTalent(key, count);
        }

        public HeroData heroData => _hero._data;
        public HeroStatsDataAccessor talents => _hero.talents;
        public OrderedDictionary<string, int> talentsLevelsDict => heroData.hero_talents_upgrades_levels!;
        public string[] appliedPerksIds => [.. heroData.applied_perks_ids!];

        /// <summary>How often each temporary talent was applied, by talent and quality.</summary>
        public OrderedDictionary<string, int> appliedTempTalentsIds => heroData.applied_tempTalents_ids!;

        /// <summary>
        /// A talent that was never raised has level 0.
        /// </summary>
        public int getTalentLevel(string statID) => talentsLevelsDict.GetValueOrDefault(statID);

        /// <summary>The bonus of a level replaces that of the level before. A level without a config is refused.</summary>
        public void setTalentLevel(string statID, int levelValue, ContiniousStatUpgradeLevelConfigAccessor? statUpgradeConfig)
        {
            // Checked before anything is written, so that no level is stored for a stat that
            // cannot hold its bonus.
            if (!heroData.talents_stats_sum!.ContainsKey(statID))
            {
                Log.Error($"there is no talent with name \"{statID}\" but stat change performed. Action failed");
                return;
            }
            // Level 0 needs no config: it passes here and sets the bonus back to 0.
            if (statUpgradeConfig is null && levelValue > 0)
            {
                Log.Error($"Talent \"{statID}\" has no level {levelValue}. It stays as it is");
                return;
            }
            talentsLevelsDict[statID] = levelValue;
            // The config holds the full bonus of its level, so it is set and not added: going from
            // a bonus of 4 to one of 6 gives 6, not 10.
            talents.setStatValueByName(statID, statUpgradeConfig?.bonus ?? 0);
            _hero.RecalculateStats();
        }

        /// <summary>
        /// A perk may be applied more than once; each time adds an id and its bonuses, and the
        /// constructor counts repeated ids in the same way.
        /// </summary>
        public void applyPerk(PerkDataAccessor perk)
        {
            heroData.applied_perks_ids!.Add(perk.id);
            ApplyOnlyPerkStats(perk);
            _hero.RecalculateStats();
        }

        public void ApplyOnlyPerkStats(PerkDataAccessor perk)
        {
            foreach (var (stat, bonus) in perk.Stats) Add(_hero.perks, stat, bonus);
        }

        /// <summary>
        /// Takes back one application of the perk. Call it only for an applied perk, because the
        /// bonuses are subtracted without looking at the list.
        /// </summary>
        public void removePerk(PerkDataAccessor perk)
        {
            heroData.applied_perks_ids!.Remove(perk.id);
            foreach (var (stat, bonus) in perk.Stats) Add(_hero.perks, stat, -bonus);
            FinishChange();
        }

        public void ClearPerks()
        {
            heroData.applied_perks_ids!.Clear();
            // List and sums are emptied together; otherwise the bonuses would last until the hero
            // is next loaded.
            _hero.perks.Clear();
            FinishChange();
        }

        public void applyTempTalent(TempStatUpgradeQualityConfgAccessor talent, string quality, string parameterID)
        {
            ApplyOnlyTempTalentStats(talent.bonus, parameterID);
            // The key holds the parameter's own name, not the stat's, because RestoreTempTalent
            // finds the talent's config by this part. Applying the same talent and quality twice
            // gives one key with count 2.
            var key = $"{parameterID}/{quality}";
            appliedTempTalentsIds[key] = appliedTempTalentsIds.GetValueOrDefault(key) + 1;
            FinishChange();
        }

        public void ApplyOnlyTempTalentStats(float bonus, string parameterID)
        {
            if (StatOf(parameterID) is not { } stat)
            {
                Log.Error($"Field '{parameterID}' not found in tempTalents.");
                return;
            }
            // Kept only for the log line below, since Add overwrites it.
            var old = _hero.tempTalents.getStatValueByName(stat);
            Add(_hero.tempTalents, stat, bonus);
            EngineHelper.ColorLog($"Old value of {stat} - {old} , New value of {parameterID} - {_hero.tempTalents.getStatValueByName(stat)}");
        }

        public void removeTempTalent(TempStatUpgradeQualityConfgAccessor talent, string quality, string parameterID)
        {
            // An unknown parameter stops here, before the sum or the count is changed.
            if (StatOf(parameterID) is not { } stat)
            {
                Log.Error($"Stats do not contain parameter \"{parameterID}\". removeTempTalent will not be applied.");
                return;
            }
            Add(_hero.tempTalents, stat, -talent.bonus);
            var key = $"{parameterID}/{quality}";
            if (appliedTempTalentsIds.TryGetValue(key, out var count))
            {
                // The last application removes the key, so no entry with count 0 is left to
                // restore.
                if (count > 1) appliedTempTalentsIds[key] = count - 1;
                else appliedTempTalentsIds.Remove(key);
            }
            FinishChange();
        }

        /// <summary>Removes only the temporary talents.</summary>
        public void ClearTalents()
        {
            appliedTempTalentsIds.Clear();
            _hero.tempTalents.Clear();
            FinishChange();
        }

        /// <summary>
        /// Adds all applications of one key at once: a bonus of 3 with count 2 adds 6. The count
        /// itself is left alone, because the constructor is looping over that dictionary.
        /// </summary>
        void RestoreTempTalent(string key, int count)
        {
            // The text before the first slash is the talent's id and the next part its quality. A
            // key without a slash is taken whole as the id.
            var (id, quality) = key.Split('/') is [var first, var second, ..] ? (first, second) : (key, "");
            var talent = _hero._dataAccess.configs.getTempStatUpgradeConfigs().FirstOrDefault(talent => talent.id == id);
            if (talent is not null && talent.qualities.TryGetValue(quality, out var config))
                ApplyOnlyTempTalentStats(config.bonus * count, id);
            else
                Log.Error($"Not found bonus for quality - {quality} or not found talent - {id}");
        }

        void FinishChange()
        {
            // Marked before RecalculateStats, whose last step requests the save.
            heroData.isUpdated = true;
            _hero.RecalculateStats();
        }

        /// <summary>
        /// Reads the sum and writes it back with the bonus; a negative bonus takes it away. A stat
        /// missing from the dictionary is refused with an error.
        /// </summary>
        static void Add(HeroStatsDataAccessor stats, string stat, float bonus) =>
            stats.setStatValueByName(stat, stats.getStatValueByName(stat) + bonus);

        // The parameter may be the name of a property or the key of a stat.
        static string? StatOf(string parameterID) =>
            parameterID == nameof(HeroStatsDataAccessor.crit_damage) ? HeroStatsDataAccessor.CritDamage
            : DataStrings.Hero.stats.Contains(parameterID) ? parameterID
            : null;
    }
}
