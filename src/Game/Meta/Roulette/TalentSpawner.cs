/*
 * Draws talents and rarities from the loaded configs and builds their pictures.
 * GetBasicDataNoDuplicates weighs the talents that CheckLevel lets the hero raise, while
 * GetRandomDataNoDuplicates takes any talent that is not yet in the set. GetRandomRarityWithRatio
 * then weighs the qualities of the chosen talent. Init must run before the draws, since they read
 * the configs and the current hero.
 */
using System.Globalization;

namespace Fenholt.Meta;

/// <summary>Chooses what the talent wheel shows, and creates its icons.</summary>
public sealed class TalentSpawner(GameRandom random)
{
    const string LevelRequirement = "user_lvl";

    /// <summary>With only this many talents left to raise, several slots may show the same one.</summary>
    const int TooFew = 2;

    UserDataAccessService _accessSevice = null!;
    LoadedConfigs _dataConfigs = null!;
    TemporaryStatUpgradeConfigAccessor[] _tempsTalents = [];

    /// <summary>
    /// Looked up on each use, so a change of hero counts at once. A hero must have been chosen.
    /// </summary>
    HeroDataAccessor Hero => _accessSevice.progress.getCurrentChoosedHero()!;

    public void Init(UserDataAccessService accessSevice, LoadedConfigs dataConfigs)
    {
        (_accessSevice, _dataConfigs) = (accessSevice, dataConfigs);
        _tempsTalents = accessSevice.configs.getTempStatUpgradeConfigs();
    }

    /// <summary>A talent whose permanent level the hero may raise.</summary>
    public AbilityData GetBasicDataNoDuplicates(List<SpawnedTalent> spawnedTalents)
    {
        // Talents already in the set are left out unless CheckIf allows repeats. If that would
        // leave nothing, the full open list stays and a repeat is accepted. At least one talent
        // must be open, because the fallback below reads the last entry of the table.
        var open = _dataConfigs.Talents.FindAll(talent => CheckLevel(talent.skillID));
        var others = CheckIf() ? open : open.FindAll(talent => !IsAmong(spawnedTalents, talent));
        if (others.Count > 0) open = others;
        var table = DropChance.Table(open, static talent => talent.oddsRatio, static (talent, from, to) => new(talent, from, to), out var total);
        var number = random.Range(1, total);
        return (table.Find(chance => chance.Covers(number)) ?? table[^1]).abilityData!;
    }

    /// <summary>A talent for the rest of the set.</summary>
    public AbilityData GetRandomDataNoDuplicates(List<SpawnedTalent> spawnedTalents) =>
        random.Pick(_dataConfigs.Talents.FindAll(talent => !IsAmong(spawnedTalents, talent)));

    public RarityConfigData GetRandomRarityWithRatio(AbilityData talentData)
    {
        // The talent needs a temporary config, or First throws, and each of its quality keys must
        // be known to ChooseRare.
        var qualities = _tempsTalents.First(talent => talent.id == talentData.skillID).qualities;
        var table = DropChance.Table(
            qualities,
            static quality => quality.Value.odds_ratio,
            (quality, from, to) => new(ChooseRare(quality.Key)!, from, to),
            out var total);
        var number = random.Range(1, total);
        return (table.Find(chance => chance.Covers(number)) ?? table[^1]).rarityConfig!;
    }

    public RarityConfigData? ChooseRare(string key) => _dataConfigs.Rarity.OfQuality(key);

    public AbilityData GetRandomData() => random.Pick(_dataConfigs.Talents);

    public RarityConfigData GeRandomtConfig()
    {
        var number = random.Range(1, 100);
        // A number that lies in no range gives the first rarity.
        return _dataConfigs.Rarity.Find(rarity => rarity.IsNumberInRange(number)) ?? _dataConfigs.Rarity[0];
    }

    /// <param name="rect">The picture of the talent, which lies on that of its rarity.</param>
    public void CreateTalent(AbilityData abilityData, RarityConfigData rarityConfig, SceneObject parent, out UIRect rect) =>
        rect = abilityData.CreateSkillImage(abilityData.CreateBackgroundImage(rarityConfig.background, parent).Object);

    public void CreateRandomTalent(SceneObject parent) => CreateTalent(GetRandomData(), GeRandomtConfig(), parent, out _);

    /// <summary>Whether the hero may raise this talent now.</summary>
    public bool CheckLevel(string skillID)
    {
        // These are levels. Inside the lambda below, talent is a config instead and hides this
        // number.
        var (hero, talent) = (Hero.level, Hero.hero_stats_upgrades.getTalentLevel(skillID));
        var config = _accessSevice.configs.getStatUpgradeConfigs().First(talent => talent.id == skillID);
        // Without a config for the next level the talent is at its end. Otherwise the entry for
        // the hero's level decides: with the talent at 4 and the hero at 6, level 5 must exist,
        // and the requirements are those of level 6.
        if (config.getLevelConfig(talent + 1) is null) return false;
        // A hero beyond the configured levels only has to be ahead of the talent: hero 12 and
        // talent 8 give true if level 9 exists and level 12 does not.
        if (config.getLevelConfig(hero) is not { } level) return hero > talent;
        if (talent == hero)
        {
            Log.Info("Hero level equals talent level");
            return false;
        }
        // An entry without requirements passes. One that has requirements but no level among them
        // does not.
        return level.requirements.TryGetValue(LevelRequirement, out var needed) && int.Parse(needed, CultureInfo.InvariantCulture) <= hero
            || level.requirements.Count == 0;
    }

    /// <summary>Whether several slots may show the same talent.</summary>
    public bool CheckIf() => CountRaised() >= _dataConfigs.Talents.Count - TooFew;

    /// <summary>Whether any talent can still be raised.</summary>
    public bool CheckLevel() => CountRaised() < _dataConfigs.Talents.Count;

    /// <summary>
    /// Counts the talents that have reached the hero's level or have no next level; one without a
    /// config counts too. Requirements are not looked at here, unlike in CheckLevel(skillID). With
    /// 10 talents, CheckIf turns true at 8 and the parameterless CheckLevel turns false at 10.
    /// </summary>
    int CountRaised()
    {
        var hero = Hero;
        var configs = _accessSevice.configs.getStatUpgradeConfigs();
        return _dataConfigs.Talents.Count(talent =>
        {
            var level = hero.hero_stats_upgrades.getTalentLevel(talent.skillID);
            return level == hero.level || configs.FirstOrDefault(config => config.id == talent.skillID)?.getLevelConfig(level + 1) is null;
        });
    }

    /// <summary>
    /// Rarity plays no part: the same talent in another rarity is still a repeat.
    /// </summary>
    static bool IsAmong(List<SpawnedTalent> spawned, AbilityData talent) => spawned.Exists(other => other.Talent == talent);
}
